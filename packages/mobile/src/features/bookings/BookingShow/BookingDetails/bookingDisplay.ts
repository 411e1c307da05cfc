import { isOrder, isPotential } from '@tolvik/common/bookings/bookingType';
import { isRecurring } from '@tolvik/common/bookings/recurrence';
import { isChildcareFreeMeeting, isPending } from '@tolvik/common/bookings/status';
import type { Booking, OrderRecord } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { DisplayMode } from '../../BookingBasket/bookedBasketProps';

/** A regular cleaning shows the list of its next sessions instead of a basket. */
export const hasUpcomingSessions = (booking: Booking): booking is OrderRecord =>
  isCleaningReference(booking.universe) &&
  isOrder(booking) &&
  isPending(booking) &&
  Boolean(booking.recurrence_orders?.length);

/** Once a cleaning order is done or cancelled, the basket shows only its own session. */
export const getDisplayMode = (booking: Booking): DisplayMode =>
  isCleaningReference(booking.universe) && isOrder(booking) && !isPending(booking) ? 'single' : 'multiple';

export const getBasketTitle = (booking: Booking, displayMode: DisplayMode) => {
  if (isPotential(booking) || isChildcareFreeMeeting(booking)) return 'request';
  return displayMode === 'multiple' && isRecurring(booking) ? 'recurrent' : 'spot';
};
