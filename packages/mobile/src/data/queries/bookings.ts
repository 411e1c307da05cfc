import { useQuery } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { createBookingNextOrderIdQueryKey, createBookingQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';

type OneBooking = { publicId: string; options?: QueryOptions };

/** An answer that says nothing new changes nothing on screen: no date ever equals another one by itself. */
const structuralSharing = (known: unknown, answer: unknown) =>
  JSON.stringify(known) === JSON.stringify(answer) ? known : answer;

export const useGetOrder = ({ publicId, options }: OneBooking) =>
  useQuery({
    queryKey: createBookingQueryKey(publicId, 'order'),
    queryFn: async () => bookingMapper((await orders.get(publicId)).data),
    structuralSharing,
    ...options,
  });

export const useGetPotential = ({ publicId, options }: OneBooking) =>
  useQuery({
    queryKey: createBookingQueryKey(publicId, 'potential'),
    queryFn: async () => bookingMapper((await potentials.get(publicId)).data),
    structuralSharing,
    ...options,
  });

/** A pro may accept at any moment: the answer is forgotten as soon as no screen uses it. */
export const useGetNextOrderId = ({ publicId, options }: OneBooking) =>
  useQuery({
    queryKey: createBookingNextOrderIdQueryKey(publicId, 'potential'),
    queryFn: async () => (await potentials.getNextOrder(publicId))?.data ?? {},
    gcTime: 0,
    ...options,
  });

/** The booking to show: a potential that a pro has accepted is shown as its order. */
export const useGetBooking = (publicId: string, type: BookingType) => {
  const isPotential = type === 'potential';
  const next = useGetNextOrderId({ publicId, options: { enabled: isPotential } });
  const nextOrderId = isPotential ? next.data?.public_id : undefined;

  const isOrder = !isPotential || Boolean(nextOrderId);
  const order = useGetOrder({ publicId: nextOrderId || publicId, options: { enabled: isOrder } });
  const potential = useGetPotential({
    publicId,
    options: { enabled: !isOrder && next.data !== undefined },
  });

  const data: Booking | undefined = isOrder ? order.data : potential.data;
  return { data, error: next.error ?? order.error ?? potential.error };
};
