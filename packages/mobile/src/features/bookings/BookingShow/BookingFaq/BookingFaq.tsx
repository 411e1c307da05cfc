import type { Booking } from '@tolvik/common/bookings/types';

export type BookingFaqProps = { booking: Booking };

/** What customers ask at this point of their booking. */
export const BookingFaq = (_: BookingFaqProps) => null;
