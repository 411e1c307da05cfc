/*
 * Decides whether the customer has changed anything in a booked cleaning. The booked values are
 * brought into the form of the basket, then compared one by one, and the first difference settles
 * the answer. Missing values are normalised on the way, so that null and its default don't look
 * like a change.
 */
import { PUNCTUAL_CLEANING_RECURRENCE } from '../bookings/recurrence';
import type { Booking } from '../bookings/types';
import { isCleaningReference } from '../catalogue/universes';
import { areDateTimeListsEqual } from '../dates/compare';
import type { DateTime } from '../dates/localDateTime';
import type { BasketState } from './basketState';
import { extractAppointmentFromBooking } from './extractFromBooking';

type CleaningChoice = Pick<BasketState, 'cleaningPrestation' | 'cleaningPrestationOptions'>;

/**
 * `map` creates a new array, so `sort` leaves the caller's options alone. Ironing then products
 * and products then ironing give the same text.
 */
const listReferences = (options: { reference: string }[]) =>
  options
    .map(({ reference }) => reference)
    .sort()
    .join(',');

const isCleaningPrestationAndOptionsSameAsBooking = ({
  booking,
  cleaningPrestation,
  cleaningPrestationOptions,
}: CleaningChoice & { booking: Booking }) => {
  // Only the first group is read. If either side lacks its options, the two count as different,
  // which reports a modification.
  const booked = booking.prestations_with_options?.[0];
  if (!booked?.prestation || !booked.options || !cleaningPrestationOptions) return false;
  return (
    booked.prestation.reference === cleaningPrestation?.reference &&
    listReferences(booked.options) === listReferences(cleaningPrestationOptions)
  );
};

/**
 * Two missing dates are equal, one missing date is a difference, and seconds are ignored.
 */
const areSameMinute = (first: DateTime | null, second: DateTime | null) =>
  first && second ? first.isSame(second, 'minute') : first === second;

type ModifiedCleaning = CleaningChoice &
  Pick<BasketState, 'appointment' | 'duration' | 'hasPets'> & {
    booking?: Booking | null;
    weeklyRecurrence?: number | null;
  };

/** `hasPets` is compared only if it is set: some screens don't let the customer change it. */
export const hasModificationsForCleaning = ({
  appointment,
  booking,
  cleaningPrestation,
  cleaningPrestationOptions,
  duration,
  weeklyRecurrence,
  hasPets,
}: ModifiedCleaning) => {
  // Without a booking, or for another universe, there is nothing to compare, so no modification is
  // reported.
  if (!booking || !isCleaningReference(booking.universe)) return false;
  const booked = extractAppointmentFromBooking(booking);
  const bookedRecurrence = booking.weekly_recurrence ?? PUNCTUAL_CLEANING_RECURRENCE;
  return (
    !isCleaningPrestationAndOptionsSameAsBooking({
      booking,
      cleaningPrestation,
      cleaningPrestationOptions,
    }) ||
    duration !== (booking.duration ?? null) ||
    (weeklyRecurrence ?? PUNCTUAL_CLEANING_RECURRENCE) !== bookedRecurrence ||
    !areSameMinute(booked.primary, appointment.primary) ||
    !areDateTimeListsEqual(booked.secondary, appointment.secondary) ||
    (hasPets !== undefined && !!hasPets !== !!booking.has_pets)
  );
};
