import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { BookingType } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { messages } from '@/data/endpoints/messages';
import type { QueryOptions } from './options';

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

/** The last message of each order. */
export const useGetMessages = (options?: QueryOptions) =>
  useQuery({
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
    queryFn: async () => sortMessages(await messages.ofBooking(bookingId, bookingType)),
    ...options,
  });

export const useCreateBookingMessage = () => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: messages.create,
    onSuccess: (created, { orderId }) => {
      queryClient.setQueryData<BookingMessage[]>(
        createBookingMessagesQueryKey(orderId, 'order'),
        (known = []) => sortMessages([...known, created]),
      );
      queryClient.resetQueries({ queryKey: MESSAGES_QUERY_KEY });
    },
  });
  return {
    createBookingMessage: mutate,
    isCreatingBookingMessage: isPending,
    createBookingMessageError: error,
  };
};

export const useMarkMessagesAsRead = () => {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({
    mutationFn: messages.markAsRead,
    onSuccess: () => {
      queryClient.resetQueries({ queryKey: MESSAGES_QUERY_KEY });
    },
  });
  return { markMessagesAsRead: mutate };
};
