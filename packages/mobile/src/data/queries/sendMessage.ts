import { useMutation, useMutationState } from '@tanstack/react-query';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import { useState } from 'react';
import { sendChange } from '@/core/http/sendChange';
import { messages, type NewMessage } from '@/data/endpoints/messages';
import { returnToDraft } from './messageDrafts';
import { createBookingMessagesQueryKey, MESSAGES_QUERY_KEY, sortMessages } from './messages';
import { queryClient, refetchInBackground } from './queryClient';
import { saveResult } from './saveResult';

/** Browsers and servers change line breaks, and remove spaces at the ends. */
const toLine = (text?: string | null) => text?.trim().replace(/\s+/g, ' ');

/** Pictures can't be compared, because the server returns another URL. */
const hasContent = ({ body, image }: BookingMessage, sent: NewMessage) =>
  sent.image ? Boolean(image) : toLine(body?.text) === toLine(sent.message);

/** If the response is lost, looks for the message among the new ones in the conversation. */
const sendMessage = (message: NewMessage) => {
  const { orderId } = message;
  const known = queryClient.getQueryData<BookingMessage[]>(createBookingMessagesQueryKey(orderId, 'order'));
  const isSent = (one: BookingMessage) =>
    one.category === 'user_to_pro' && known?.every(({ id }) => id !== one.id) && hasContent(one, message);
  return sendChange(
    () => messages.create(message),
    async () => (await messages.getByBooking(orderId, 'order')).find(isSent) ?? false,
  );
};

type Content = Omit<NewMessage, 'orderId'>;

/** A message on its way. */
export type UnsentMessage = Content & { id: number; sentAt: number };

/**
 * Sends messages to the pro of an order. The customer can write the next one meanwhile. If one fails, its text returns to
 * the draft.
 */
export const useCreateBookingMessage = (orderId: string, afterSend: () => void) => {
  const mutationKey = createBookingMessagesQueryKey(orderId, 'order');
  const [error, setError] = useState<Error | null>(null);
  const { mutate } = useMutation({
    mutationKey,
    meta: { change: 'message' },
    mutationFn: (content: Content) => sendMessage({ orderId, ...content }),
    onMutate: () => setError(null),
    onSuccess: (created) => {
      saveResult<BookingMessage[]>(mutationKey, (known = []) =>
        // A refetch during the request may have returned the new message already.
        sortMessages([created, ...known.filter(({ id }) => id !== created.id)]),
      );
      refetchInBackground({ queryKey: MESSAGES_QUERY_KEY });
      afterSend();
    },
    onError: (failure, { message }) => {
      if (message) returnToDraft(orderId, message);
      setError(failure);
    },
  });

  const unsentMessages = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ mutationId, state }): UnsentMessage => ({
      ...(state.variables as Content),
      id: mutationId,
      sentAt: state.submittedAt,
    }),
  });

  return { createBookingMessage: mutate, createBookingMessageError: error, unsentMessages };
};
