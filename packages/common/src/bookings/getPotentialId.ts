import { isOrder } from './bookingType';
import type { Booking } from './types';

/** The id of the potential that the order was created from, or of the booking itself. */
export const getPotentialId = (booking: Booking) =>
  (isOrder(booking) && booking.potential_public_id) || booking.public_id;
