import { useIsFocused } from '@react-navigation/native';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { isUnread, useGetMessages, useMarkMessagesAsRead } from '@/data/queries/messages';

/** Tells the marketplace that the customer has seen what the pro wrote. */
export const useReadMarks = (booking: Booking) => {
  const isFocused = useIsFocused();
  const { data: latestMessages = [] } = useGetMessages();
  const { markMessagesAsRead, isMarkingAsRead } = useMarkMessagesAsRead();
  const hasUnreadMessage = latestMessages.some(
    (message) => isUnread(message) && message.order?.public_id === booking.public_id,
  );

  const mark = useEffectEvent((orderId: string) => {
    if (!isMarkingAsRead) markMessagesAsRead(orderId);
  });
  useEffect(() => {
    if (isFocused && hasUnreadMessage && isOrder(booking)) mark(booking.public_id);
  }, [isFocused, hasUnreadMessage, booking]);
};
