import { useQuery } from '@tanstack/react-query';
import { bookingPreviews } from '@/data/endpoints/bookingPreviews';
import type { QueryOptions } from './options';

/** Resetting one of these keys also resets those that begin with it. */
export const BOOKING_PREVIEWS_QUERY_KEY = ['booking_previews'];
export const PENDING_BOOKING_PREVIEWS_QUERY_KEY = [...BOOKING_PREVIEWS_QUERY_KEY, 'pending'];
export const NEXT_BOOKING_PREVIEW_QUERY_KEY = [...PENDING_BOOKING_PREVIEWS_QUERY_KEY, 'next'];
export const NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY = [...BOOKING_PREVIEWS_QUERY_KEY, 'not_pending'];

export const useGetNextBookingPreviewQuery = (options?: QueryOptions) =>
  useQuery({
    queryKey: NEXT_BOOKING_PREVIEW_QUERY_KEY,
    queryFn: async () => (await bookingPreviews.getNext())?.data ?? null,
    ...options,
  });

export const useGetPendingBookingPreviews = (options?: QueryOptions) =>
  useQuery({
    queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY,
    queryFn: bookingPreviews.getPending,
    ...options,
  });

export const useGetNotPendingBookingPreviews = (options?: QueryOptions) =>
  useQuery({
    queryKey: NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
    queryFn: bookingPreviews.getNotPending,
    ...options,
  });
