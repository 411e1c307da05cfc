import { useQuery } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { createBookingNextOrderIdQueryKey, createBookingQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';

type BookingQuery = { publicId: string; options?: QueryOptions };

/**
 * Keeps the old object if a refetch returns the same data, to avoid re-renders. React Query can't compare date objects
 * itself.
 */
const structuralSharing = (previous: unknown, next: unknown) =>
  JSON.stringify(previous) === JSON.stringify(next) ? previous : next;

export const useGetOrder = ({ publicId, options }: BookingQuery) =>
  useQuery({
    queryKey: createBookingQueryKey(publicId, 'order'),
    queryFn: async () => bookingMapper((await orders.get(publicId)).data),
    structuralSharing,
    ...options,
  });

export const useGetPotential = ({ publicId, options }: BookingQuery) =>
  useQuery({
    queryKey: createBookingQueryKey(publicId, 'potential'),
    queryFn: async () => bookingMapper((await potentials.get(publicId)).data),
    structuralSharing,
    ...options,
  });

/** Not cached after the last screen has closed, because a pro can accept at any moment. */
export const useGetNextOrderId = ({ publicId, options }: BookingQuery) =>
  useQuery({
    queryKey: createBookingNextOrderIdQueryKey(publicId, 'potential'),
    queryFn: async () => (await potentials.getNextOrder(publicId))?.data ?? {},
    gcTime: 0,
    ...options,
  });

/** The booking to show: a potential that a pro has accepted is shown as its order. */
export const useGetBooking = (publicId: string, type: BookingType, { enabled = true }: QueryOptions = {}) => {
  const isPotential = type === 'potential';
  const next = useGetNextOrderId({ publicId, options: { enabled: enabled && isPotential } });
  const nextOrderId = isPotential ? next.data?.public_id : undefined;

  const isOrder = !isPotential || Boolean(nextOrderId);
  const order = useGetOrder({ publicId: nextOrderId || publicId, options: { enabled: enabled && isOrder } });
  const potential = useGetPotential({
    publicId,
    options: { enabled: enabled && !isOrder && next.data !== undefined },
  });

  // When a pro accepts a potential that is on screen, it stays visible until its order has loaded.
  const data: Booking | undefined = (isOrder ? order.data : undefined) ?? potential.data;
  return { data, error: next.error ?? order.error ?? potential.error };
};
