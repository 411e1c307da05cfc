import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useMemo, useState } from 'react';
import { useCreateBookingMessage } from '@/data/queries/messages';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { messageSent } from '@/integrations/messenger/messengerEvents';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { BOOKING_MESSAGES_TEST_ID, ConversationError } from './ConversationError';
import { getCustomerUser, toChatMessages } from './chat/chatMessages';
import { MessagesList } from './chat/MessagesList';
import { UserIconCircle } from './chat/UserIconCircle';
import { useMarkAsRead } from './useMarkAsRead';
import { useRefetchedMessages } from './useRefetchedMessages';

const t = translate('components.messages');

export const Conversation = ({ booking }: { booking: Booking }) => {
  const cloudImageToken = useAppSelector(getCurrentConfig)?.cloudimage_token ?? '';
  const { messages, messagesError } = useRefetchedMessages(booking);
  const { createBookingMessage, isCreatingBookingMessage, createBookingMessageError } =
    useCreateBookingMessage(booking.public_id);
  useMarkAsRead(booking);
  const chatMessages = useMemo(() => toChatMessages(messages ?? [], booking), [messages, booking]);
  const proName = getProName(booking);
  const [sentCount, setSentCount] = useState(0);
  useAnnouncement(sentCount > 0 ? t('.sent') : '', 'polite', `${sentCount}`);

  if (messagesError && !messages) return <ConversationError error={messagesError} />;
  return (
    <MessagesList
      user={getCustomerUser(booking)}
      isOrder={isOrder(booking)}
      publicId={booking.public_id}
      messages={chatMessages}
      isLoading={!messages}
      isCreating={isCreatingBookingMessage}
      messagesErrors={createBookingMessageError ?? messagesError}
      createMessage={(content) => {
        if (createBookingMessage(content, () => setSentCount((count) => count + 1))) messageSent();
      }}
      avatar={
        <UserIconCircle
          firstName={proName}
          size={30}
          picture={isOrder(booking) ? booking.pro?.profile_picture : undefined}
          cloudImageToken={cloudImageToken}
        />
      }
      recipient={proName}
      testID={BOOKING_MESSAGES_TEST_ID}
    />
  );
};
