/*
 * Gives the status of a booking as a title, with a text only for an order that is neither
 * cancelled nor done. `getStatusTexts` goes through the cases from the most specific to the most
 * general, and the first match wins.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isNextSession } from '@tolvik/common/bookings/recurrence';
import { isCancelled, isChildcareFreeMeeting, isOrderLoading } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos.progress_card');

const getAcceptedTitle = (booking: Booking) => {
  // A free meeting takes precedence over the recurrence, so it keeps its own title even as a next
  // session.
  if (isChildcareFreeMeeting(booking)) return t('.title.order_accepted.free_meeting');
  return t(`.title.order_accepted.${isNextSession(booking) ? 'with_recurrence' : 'no_recurrence'}`);
};

/** For a session that a pro has accepted. */
const getAcceptedTexts = (booking: Booking) => ({
  title: getAcceptedTitle(booking),
  text: t(`.content.order.${isChildcareFreeMeeting(booking) ? 'free_meeting' : 'confirmed'}`, {
    proName: getProName(booking),
    date: formatDayAndTime(booking.appointment),
  }),
});

/** The status of the booking in short. */
export const getStatusTexts = (booking: Booking): { title: string; text?: string } => {
  // Cancelled and done must be tested before `isOrder`, or such an order would get the texts of an
  // accepted session.
  if (isCancelled(booking)) return { title: t('.title.cancel') };
  if (booking.stage === 'Done') return { title: t('.title.order_delivered') };
  if (isOrder(booking)) return getAcceptedTexts(booking);
  // Only bookings that aren't orders get here. A loading one already has the accepted title, but
  // no text with a pro and a date.
  return { title: isOrderLoading(booking) ? getAcceptedTitle(booking) : t('.title.potential') };
};
