import type { Booking } from '../bookings/types';
import { isChildcareReference } from '../catalogue/universes';
import { CRITERIA } from './criteria';

/** What the family requires of the pro. */
export const extractChildcareCriteriaFromBooking = (booking: Booking) =>
  isChildcareReference(booking.universe)
    ? CRITERIA.filter(({ name, auto }) => auto || booking[name] === true).map(({ name }) => name)
    : [];
