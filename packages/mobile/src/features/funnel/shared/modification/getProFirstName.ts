import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';

/** Who has to agree to a change, once a pro has accepted the booking. */
export const getProFirstName = (booking?: Booking | null) =>
  booking && isOrder(booking) ? booking.pro?.first_name : undefined;
