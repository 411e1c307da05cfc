import { useMutation, useMutationState } from '@tanstack/react-query';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import { useState } from 'react';
import { isRejection } from '@/core/http/ApiError';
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

/** A message on its way, or a picture that could not be sent. */
export type UnsentMessage = Content & { id: number; sentAt: number; hasFailed: boolean };

/**
 * Sends messages to the pro of an order. The customer can write the next one meanwhile. If one fails, its text returns to
 * the draft. A picture stays in `unsentMessages`, to be sent again, unless the server has refused it.
 */
export const useCreateBookingMessage = (orderId: string, afterSend: () => void) => {
  const mutationKey = createBookingMessagesQueryKey(orderId, 'order');
  const [error, setError] = useState<Error | null>(null);
  const { mutate } = useMutation({
    mutationKey,
    meta: { change: 'message' },
    // Keeps a failed picture, however long the customer is without a network.
    gcTime: Number.POSITIVE_INFINITY,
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
    filters: {
      mutationKey,
      predicate: ({ state: { status, error: failure, variables } }) =>
        status === 'pending' ||
        (status === 'error' && Boolean((variables as Content).image) && !isRejection(failure)),
    },
    select: ({ mutationId, state }): UnsentMessage => ({
      ...(state.variables as Content),
      id: mutationId,
      sentAt: state.submittedAt,
      hasFailed: state.status === 'error',
    }),
  });

  return {
    createBookingMessage: mutate,
    createBookingMessageError: error,
    unsentMessages,
    sendPictureAgain: ({ id, image }: UnsentMessage) => {
      const changes = queryClient.getMutationCache();
      const failed = changes.getAll().find(({ mutationId }) => mutationId === id);
      if (failed) changes.remove(failed);
      mutate({ image });
    },
  };
};
