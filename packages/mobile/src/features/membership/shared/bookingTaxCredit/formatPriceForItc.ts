import { isRecurring } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { formatPrice, formatPricePerSession, formatPricePerWeek } from '@tolvik/common/format/prices';

/** What is left to pay once the state has paid its half. */
export const formatPriceForItc = (booking: Booking) => {
  const price = booking.total_price_after_itc;
  if (isChildcareReference(booking.universe)) return formatPricePerWeek(price);
  return isRecurring(booking) ? formatPricePerSession(price) : formatPrice(price);
};
