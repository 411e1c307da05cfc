import { isRecurring } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { formatPrice, formatPricePerSession, formatPricePerWeek } from '@tolvik/common/format/prices';

/** The customer's part of the price, after the tax credit. */
export const formatPriceForItc = (booking: Booking) => {
  const price = booking.total_price_after_itc;
  if (isChildcareReference(booking.universe)) return formatPricePerWeek(price);
  return isRecurring(booking) ? formatPricePerSession(price) : formatPrice(price);
};
