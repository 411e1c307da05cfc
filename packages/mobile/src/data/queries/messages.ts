/*
 * Loads messages into two kinds of cache entry: one list with the latest message of each order,
 * and one list per conversation. Marking messages as read updates the first list in place, without
 * a refetch. The conversation entry is not touched, so its `user_read` values stay as they were
 * until it is fetched again.
 */
import { useMutation, useQuery } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { BookingType, OrderRecord } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { messages } from '@/data/endpoints/messages';
import type { QueryOptions } from './options';
import { IN_BACKGROUND } from './queryClient';
import { saveResult } from './saveResult';

export const MESSAGES_QUERY_KEY = ['messages'];
export const BOOKING_MESSAGES_QUERY_KEY = 'booking_messages';

/**
 * The id and type come after the shared first part, so a filter with that part alone matches the
 * conversations of all bookings.
 */
export const createBookingMessagesQueryKey = (id: string, type: BookingType) => [
  BOOKING_MESSAGES_QUERY_KEY,
  id,
  type,
];

/**
 * The customer's own messages have the category 'user_to_pro', so they don't count as unread,
 * whatever `user_read` says.
 */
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
    // A message without an order gets `order: undefined`, so readers need `?.`, as in
    // `useMarkMessagesAsRead`.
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
    // Sorted before caching. Code that writes to this entry must keep the order, as
    // `useCreateBookingMessage` does.
    queryFn: async () => sortMessages(await messages.getByBooking(bookingId, bookingType)),
    ...options,
  });

export const useMarkMessagesAsRead = () => {
  const { mutate } = useMutation({
    mutationFn: messages.markAsRead,
    meta: IN_BACKGROUND,
    // `orderId` is the value given to `mutate`, compared here with the order's public id. If the
    // list has not been loaded, `known` is undefined and nothing is written.
    onSuccess: (_, orderId) =>
      saveResult<LatestOrderMessage[]>(MESSAGES_QUERY_KEY, (known) =>
        known?.map((message) =>
          message.order?.public_id === orderId ? { ...message, user_read: true } : message,
        ),
      ),
  });
  return { markMessagesAsRead: mutate };
};
