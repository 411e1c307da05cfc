import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurring } from '@tolvik/common/bookings/recurrence';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isCareReference } from '@tolvik/common/catalogue/universes';

/** What has taken place or is called off can't be cancelled any more. */
export const isCancelSectionShown = (booking: Booking) =>
  !isCancelled(booking) && !(isOrder(booking) && booking.stage === 'Done');

/** Names a text by what of the booking there is to cancel. Only home services come again and again. */
const getTextKey = (text: 'text' | 'button', booking: Booking, hasSeveralSessions: boolean) => {
  if (!isCareReference(booking.universe)) return `.${text}`;
  if (isOrder(booking)) return `.order_recurrence_${text}.${hasSeveralSessions ? 'recurring' : 'spot'}`;
  return isRecurring(booking) ? `.order_recurrence_${text}.all_sessions` : `.${text}`;
};

export const getConditionsKey = (booking: Booking) => getTextKey('text', booking, isRecurring(booking));

/** Offers the choice of a session only where sessions are known. */
export const getButtonKey = (booking: Booking) =>
  getTextKey('button', booking, isOrder(booking) && Boolean(booking.recurrence_orders?.length));
