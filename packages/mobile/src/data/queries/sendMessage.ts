import type { QueryKey } from '@tanstack/react-query';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import { sendChange } from '@/core/http/sendChange';
import { messages, type NewMessage } from '@/data/endpoints/messages';
import { queryClient } from './queryClient';

/** Browsers and servers change line breaks, and remove spaces at the ends. */
const toLine = (text?: string | null) => text?.trim().replace(/\s+/g, ' ');

/** Pictures can't be compared, because the server returns another URL. */
const hasContent = ({ body, image }: BookingMessage, sent: NewMessage) =>
  sent.image ? Boolean(image) : toLine(body?.text) === toLine(sent.message);

/** A picture that seemed to fail may have arrived, and would look like the next one. */
const hasFailedPicture = (conversationKey: QueryKey) =>
  queryClient
    .getMutationCache()
    .findAll({ mutationKey: conversationKey, status: 'error' })
    .some(({ state }) => (state.variables as Partial<NewMessage>).image);

/**
 * Sends a message to the pro of an order. If the response is lost, looks for the message in the conversation.
 * `conversationKey` is the key of both the cached messages and the mutations that send new ones.
 */
export const sendMessage = (message: NewMessage, conversationKey: QueryKey) => {
  const known = queryClient.getQueryData<BookingMessage[]>(conversationKey)?.map(({ id }) => id);
  const isClear = known && !(message.image && hasFailedPicture(conversationKey));
  return sendChange(
    () => messages.create(message),
    async () => {
      // Without the earlier messages, an old one could be mistaken for the new one.
      const conversation = isClear ? await messages.getByBooking(message.orderId, 'order') : [];
      const isSent = (one: BookingMessage) =>
        one.category === 'user_to_pro' && !known?.includes(one.id) && hasContent(one, message);
      return conversation.find(isSent) ?? false;
    },
  );
};
