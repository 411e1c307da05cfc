import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { Booking } from '@tolvik/common/bookings/types';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { UnsentMessage } from '@/data/queries/sendMessage';

export type ChatUser = { _id: number | string; name: string };

export type ChatMessage = {
  _id: number | string;
  createdAt: DateTime;
  /** Only messages from Tolvik have a title. */
  title?: string | null;
  /** HTML. */
  text: string;
  image?: string | null;
  user: ChatUser;
  /** Whether the message is from Tolvik, not from the customer or the pro. */
  system: boolean;
  unsent?: UnsentMessage;
};

const SYSTEM_USER: ChatUser = { _id: 1, name: 'Tolvik' };

export const getCustomerUser = ({ first_name, last_name }: Booking): ChatUser => ({
  _id: 2,
  name: `${first_name} ${last_name}`,
});

/** If the booking has no pro, the pro's messages are shown as messages from Tolvik. */
export const getUserForMessage = (
  { category }: Pick<BookingMessage, 'category'>,
  booking: Booking,
  customerUser: ChatUser,
): ChatUser => {
  const pro = isOrder(booking) ? booking.pro : undefined;
  if (category === 'pro_to_user' && pro) return { _id: pro.public_id, name: pro.first_name };
  return category === 'user_to_pro' ? customerUser : SYSTEM_USER;
};

export const toChatMessages = (messages: BookingMessage[], booking: Booking): ChatMessage[] => {
  const customerUser = getCustomerUser(booking);
  return messages.map((message) => {
    const user = getUserForMessage(message, booking, customerUser);
    return {
      _id: message.id,
      createdAt: localDateTime(message.emitted_at),
      title: message.title,
      text: message.body?.html ?? '',
      image: message.image,
      user,
      system: user === SYSTEM_USER,
    };
  });
};

/** The server sends the text as HTML, but the customer types plain text. */
const toHtml = (text: string) =>
  text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .split('\n')
    .map((line) => `<p>${line}</p>`)
    .join('');

export const toUnsentChatMessage = (unsent: UnsentMessage, booking: Booking): ChatMessage => ({
  _id: `unsent-${unsent.id}`,
  createdAt: localDateTime(unsent.sentAt),
  text: toHtml(unsent.message ?? ''),
  image: unsent.image?.uri,
  user: getCustomerUser(booking),
  system: false,
  unsent,
});
