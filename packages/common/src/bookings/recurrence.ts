import { RECURRING_CHILDCARE } from '../catalogue/references';
import { isCleaningReference } from '../catalogue/universes';
import { isOrder } from './bookingType';
import type { Booking, PrestationGroup } from './types';

/** The `weekly_recurrence` of a single session. */
export const PUNCTUAL_CLEANING_RECURRENCE = 0;

type WeeklyRecurrence = number | null | undefined;
type CleaningRhythm = { universe?: string; weekly_recurrence?: WeeklyRecurrence };
type BookedPrestations = { prestations?: PrestationGroup[] | null };

/** Null and undefined also mean a single session. */
export const isPunctualRecurrence = (weeklyRecurrence: WeeklyRecurrence) =>
  (weeklyRecurrence ?? PUNCTUAL_CLEANING_RECURRENCE) === PUNCTUAL_CLEANING_RECURRENCE;

export const isRecurrentRecurrence = (weeklyRecurrence: WeeklyRecurrence) =>
  (weeklyRecurrence ?? PUNCTUAL_CLEANING_RECURRENCE) > PUNCTUAL_CLEANING_RECURRENCE;

/** Accepts a booking or a request body. */
export const isRecurringCleaning = ({ universe, weekly_recurrence }: CleaningRhythm) =>
  isCleaningReference(universe) && isRecurrentRecurrence(weekly_recurrence);

export const isRecurringChildcare = (booking?: BookedPrestations | null) =>
  booking?.prestations?.[0]?.includes(RECURRING_CHILDCARE) ?? false;

export const isRecurring = (booking?: (CleaningRhythm & BookedPrestations) | null) =>
  !!booking && (isRecurringCleaning(booking) || isRecurringChildcare(booking));

/** The sessions of a recurring order. Empty for other bookings: use their own `appointment`. */
export const getRecurrenceOrders = (booking: Booking) =>
  isOrder(booking) && isRecurring(booking) ? (booking.recurrence_orders ?? []) : [];

export const shouldUseRecurrenceOrders = (booking: Booking) => getRecurrenceOrders(booking).length > 0;

/** Whether the booking is the next session of a regular one. The later sessions are orders of their own. */
export const isNextSession = (booking: Booking) => {
  const [next = booking] = getRecurrenceOrders(booking);
  return isOrder(booking) && isRecurring(booking) && next.public_id === booking.public_id;
};
