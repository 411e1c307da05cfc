import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';

export type InstantTaxCreditProps = { booking: Booking; user?: User };

/** Lets the customer pay only half of what they booked, or the whole of it again. */
export const InstantTaxCredit = (_: InstantTaxCreditProps) => null;
