import { useMutation, useMutationState, useQuery } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { BookingType, OrderRecord } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { messages, type NewMessage } from '@/data/endpoints/messages';
import { removeSentText } from './messageDrafts';
import type { QueryOptions } from './options';
import { IN_BACKGROUND, queryClient, refetchInBackground } from './queryClient';
import { saveResult } from './saveResult';
import { sendMessage } from './sendMessage';

export const MESSAGES_QUERY_KEY = ['messages'];
export const BOOKING_MESSAGES_QUERY_KEY = 'booking_messages';

export const createBookingMessagesQueryKey = (id: string, type: BookingType) => [
  BOOKING_MESSAGES_QUERY_KEY,
  id,
  type,
];

export const isUnread = ({ user_read, category }: BookingMessage) => !user_read && category === 'pro_to_user';

/** Newest first. */
export const sortMessages = (list: BookingMessage[]) =>
  list
    .map((message) => ({ message, time: localDateTime(message.emitted_at).valueOf() }))
    .sort((first, second) => second.time - first.time)
    .map(({ message }) => message);

export type LatestOrderMessage = BookingMessage & { order?: OrderRecord };

/** The latest message of each order. */
export const useGetMessages = (options?: QueryOptions) =>
  useQuery<LatestOrderMessage[]>({
    queryKey: MESSAGES_QUERY_KEY,
    queryFn: async () =>
      (await messages.getLatest()).map((message) => ({
        ...message,
        order: message.order ? bookingMapper(message.order) : undefined,
      })),
    ...options,
  });

type Conversation = { bookingId: string; bookingType: BookingType; options?: QueryOptions };

export const useGetBookingMessages = ({ bookingId, bookingType, options }: Conversation) =>
  useQuery({
    queryKey: createBookingMessagesQueryKey(bookingId, bookingType),
    queryFn: async () => sortMessages(await messages.getByBooking(bookingId, bookingType)),
    ...options,
  });

/**
 * Sends a message to the pro of an order. Only one message is sent at a time, and its status is shared by all screens.
 */
export const useCreateBookingMessage = (orderId: string) => {
  const conversationKey = createBookingMessagesQueryKey(orderId, 'order');
  const { mutate } = useMutation({
    meta: { change: 'message' },
    mutationKey: conversationKey,
    mutationFn: (content: Omit<NewMessage, 'orderId'>) =>
      sendMessage({ orderId, ...content }, conversationKey),
    onSuccess: (created, { message }) => {
      removeSentText(orderId, message);
      if (created?.id)
        saveResult<BookingMessage[]>(conversationKey, (known = []) =>
          // A refetch during the request may have returned the new message already.
          sortMessages([...known.filter(({ id }) => id !== created.id), created]),
        );
      else queryClient.invalidateQueries({ queryKey: conversationKey });
      refetchInBackground({ queryKey: MESSAGES_QUERY_KEY });
    },
  });
  const latest = useMutationState({
    filters: { mutationKey: conversationKey },
    select: ({ state: { status, error } }) => ({ status, error }),
  }).at(-1);

  return {
    /** Returns false if the previous message is still being sent. */
    createBookingMessage: (content: Omit<NewMessage, 'orderId'>, onSent?: () => void) => {
      const canSend = queryClient.isMutating({ mutationKey: conversationKey }) === 0;
      if (canSend) mutate(content, { onSuccess: onSent });
      return canSend;
    },
    isCreatingBookingMessage: latest?.status === 'pending',
    createBookingMessageError: latest?.error ?? null,
  };
};

export const useMarkMessagesAsRead = () => {
  const { mutate, isPending } = useMutation({
    mutationFn: messages.markAsRead,
    meta: IN_BACKGROUND,
    onSuccess: (_, orderId) => {
      saveResult<LatestOrderMessage[]>(MESSAGES_QUERY_KEY, (known) =>
        known?.map((message) =>
          message.order?.public_id === orderId ? { ...message, user_read: true } : message,
        ),
      );
      refetchInBackground({ queryKey: MESSAGES_QUERY_KEY });
    },
  });
  return { markMessagesAsRead: mutate, isMarkingAsRead: isPending };
};
