import { useIsFocused } from '@react-navigation/native';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useMemo, useState } from 'react';
import {
  isUnread,
  useGetBookingMessages,
  useGetMessages,
  useMarkMessagesAsRead,
} from '@/data/queries/messages';
import { useCreateBookingMessage } from '@/data/queries/sendMessage';
import { messageSent } from '@/integrations/messenger/messengerEvents';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { Failure } from '../../Failure';
import { useMessagePushListener } from '../useMessagePushListener';
import { getCustomerUser, toChatMessages, toUnsentChatMessage } from './chat/chatMessages';
import { MessagesList } from './chat/MessagesList';
import { UserIconCircle } from './chat/UserIconCircle';

const t = translate('components.messages');

export const BOOKING_MESSAGES_TEST_ID = 'booking-messages-data-loaded';

/** The messages of a booking, refetched when the customer opens the tab and when the pro writes. */
const useRefetchedMessages = (booking: Booking) => {
  const { public_id: bookingId, type: bookingType } = booking;
  const isFocused = useIsFocused();
  const { data, error, refetch } = useGetBookingMessages({ bookingId, bookingType });
  useMessagePushListener(bookingId, refetch);

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the booking changes, the server may also have added a message.
  useEffect(() => {
    if (isFocused) refetch({ cancelRefetch: false });
  }, [isFocused, booking, refetch]);

  return { messages: data, messagesError: error };
};

/** Marks the pro's messages as read while the customer looks at the conversation. */
const useMarkAsRead = (orderId: string) => {
  const isFocused = useIsFocused();
  const { data: latestMessages = [] } = useGetMessages();
  const { markMessagesAsRead } = useMarkMessagesAsRead();
  const unreadId = latestMessages.find(
    (message) => isUnread(message) && message.order?.public_id === orderId,
  )?.id;
  useEffect(() => {
    if (isFocused && unreadId !== undefined) markMessagesAsRead(orderId);
  }, [isFocused, unreadId, orderId, markMessagesAsRead]);
};

export const Conversation = ({ booking }: { booking: Booking }) => {
  const { messages, messagesError } = useRefetchedMessages(booking);
  const [sentCount, setSentCount] = useState(0);
  const { createBookingMessage, createBookingMessageError, unsentMessages } = useCreateBookingMessage(
    booking.public_id,
    () => setSentCount((count) => count + 1),
  );
  useMarkAsRead(booking.public_id);
  const chatMessages = useMemo(
    () => [
      ...unsentMessages.map((message) => toUnsentChatMessage(message, booking)).reverse(),
      ...toChatMessages(messages ?? [], booking),
    ],
    [messages, unsentMessages, booking],
  );
  const proName = getProName(booking);
  useAnnouncement(sentCount > 0 ? t('.sent') : '', 'polite', `${sentCount}`);

  if (messagesError && !messages) return <Failure error={messagesError} testID={BOOKING_MESSAGES_TEST_ID} />;
  return (
    <MessagesList
      user={getCustomerUser(booking)}
      isOrder={isOrder(booking)}
      publicId={booking.public_id}
      messages={chatMessages}
      isLoading={!messages}
      messagesErrors={createBookingMessageError ?? messagesError}
      createMessage={(content) => {
        createBookingMessage(content);
        messageSent();
      }}
      avatar={
        <UserIconCircle
          firstName={proName}
          size={30}
          picture={isOrder(booking) ? booking.pro?.profile_picture : undefined}
        />
      }
      recipient={proName}
      testID={BOOKING_MESSAGES_TEST_ID}
    />
  );
};
