import type { Booking } from '../bookings/types';
import { isChildcareReference } from '../catalogue/universes';

/** What a family can require of the pro. For the criteria that are not automatic, the booking has fields. */
const CRITERIA = [
  { name: 'with_proximity', auto: true },
  { name: 'with_reference', auto: true },
  { name: 'with_driving_license', auto: false },
  { name: 'with_car', auto: false },
  { name: 'with_cleaning', auto: false },
  { name: 'with_homework', auto: false },
] as const;

export type CriterionName = (typeof CRITERIA)[number]['name'];

export const extractChildcareCriteriaFromBooking = (booking: Booking): CriterionName[] =>
  isChildcareReference(booking.universe)
    ? CRITERIA.filter(({ name, auto }) => auto || booking[name] === true).map(({ name }) => name)
    : [];
