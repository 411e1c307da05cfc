import type { Booking } from '../bookings/types';
import { isChildcareReference } from '../catalogue/universes';

/** What every family requires of the pro. */
const GENERAL_CRITERIA = ['with_proximity', 'with_reference'] as const;
/** What a family can require in addition. The booking has fields with the same names. */
const OPTIONAL_CRITERIA = ['with_driving_license', 'with_car', 'with_cleaning', 'with_homework'] as const;

export type CriterionName = (typeof GENERAL_CRITERIA)[number] | (typeof OPTIONAL_CRITERIA)[number];

export const extractChildcareCriteriaFromBooking = (booking: Booking): CriterionName[] =>
  isChildcareReference(booking.universe)
    ? [...GENERAL_CRITERIA, ...OPTIONAL_CRITERIA.filter((name) => booking[name] === true)]
    : [];
