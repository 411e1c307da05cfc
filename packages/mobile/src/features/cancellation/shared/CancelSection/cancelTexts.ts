import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurring } from '@tolvik/common/bookings/recurrence';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isCareReference } from '@tolvik/common/catalogue/universes';
import type { TextKey } from '@tolvik/common/texts/TextKey';

/** Hidden for bookings that are done or already cancelled. */
export const isCancelSectionShown = (booking: Booking) =>
  !isCancelled(booking) && !(isOrder(booking) && booking.stage === 'Done');

/** Only cleaning and childcare have special texts for bookings with several sessions. */
const getTextKey = (
  text: 'text' | 'button',
  booking: Booking,
  hasSeveralSessions: boolean,
): TextKey<'screens.booking_infos.cancel'> => {
  if (!isCareReference(booking.universe)) return `.${text}`;
  if (isOrder(booking)) return `.order_recurrence_${text}.${hasSeveralSessions ? 'recurring' : 'spot'}`;
  return isRecurring(booking) ? `.order_recurrence_${text}.all_sessions` : `.${text}`;
};

export const getConditionsKey = (booking: Booking) => getTextKey('text', booking, isRecurring(booking));

/** Mentions the choice of a session only if the server has sent the sessions. */
export const getButtonKey = (booking: Booking) =>
  getTextKey('button', booking, isOrder(booking) && Boolean(booking.recurrence_orders?.length));
