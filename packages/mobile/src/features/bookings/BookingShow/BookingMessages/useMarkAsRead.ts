import { useIsFocused } from '@react-navigation/native';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isUnread, useGetMessages, useMarkMessagesAsRead } from '@/data/queries/messages';

/** Marks the pro's messages as read while the customer looks at the conversation. */
export const useMarkAsRead = (booking: Booking) => {
  const isFocused = useIsFocused();
  const { data: latestMessages = [] } = useGetMessages();
  const { markMessagesAsRead, isMarkingAsRead } = useMarkMessagesAsRead();
  const unreadId = latestMessages.find(
    (message) => isUnread(message) && message.order?.public_id === booking.public_id,
  )?.id;
  /** The refetched list may still contain the message as unread. Marking it again would cause an endless loop. */
  const markedId = useRef<typeof unreadId>(undefined);

  const mark = useEffectEvent((orderId: string) => {
    if (isMarkingAsRead || unreadId === markedId.current) return;
    markMessagesAsRead(orderId, {
      onSuccess: () => {
        markedId.current = unreadId;
      },
    });
  });
  useEffect(() => {
    if (isFocused && unreadId !== undefined && isOrder(booking)) mark(booking.public_id);
  }, [isFocused, unreadId, booking]);
};
