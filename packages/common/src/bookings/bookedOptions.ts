import type { Booking } from './types';

/** Tells whether an option, such as the cleaning products, was booked. */
export const hasOptionInBooking = (booking: Booking, reference: string) =>
  (booking.prestations_with_options ?? []).some(({ options }) =>
    options?.some((option) => option.reference === reference),
  );
