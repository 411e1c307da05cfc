/*
 * Chooses the texts of a booking preview from its type and recurrence. The status and the button
 * go through the same checks in the same order, so they describe a booking consistently, while the
 * appointment lines look at regular cleanings first.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { getRecurrenceDescription } from '@tolvik/common/bookings/cleaningTexts';
import { isRecurring, isRecurringChildcare, isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { isChildcareFreeMeeting } from '@tolvik/common/bookings/status';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('components.booking_preview');

export const getStatusText = (booking: BookingPreviewItem) => {
  if (!isOrder(booking)) return t('.status.potential');
  // Checked before the recurrence, so the meeting that precedes a regular childcare reads as a
  // free meeting and not as confirmed sessions.
  if (isChildcareFreeMeeting(booking)) return t('.status.order.free_meeting');
  return t(isRecurring(booking) ? '.status.order.recurring' : '.status.order.spot');
};

export const getButtonText = (booking: BookingPreviewItem) => {
  if (!isOrder(booking)) return t('.button.potential');
  if (isChildcareFreeMeeting(booking)) return t('.button.free_meeting');
  return t(isRecurring(booking) ? '.button.multiple' : '.button.single');
};

/** A regular cleaning has an extra line that tells how often it takes place. */
export const getAppointmentLines = (booking: BookingPreviewItem) => {
  const { appointment, weekly_recurrence, starts_at } = booking;
  const formattedDate = formatDate(appointment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT);
  const type = isOrder(booking) ? 'order' : 'potential';

  // Comes before the check for orders, so that requests for a regular cleaning get two lines as
  // well. `type` then selects the wording of the second one.
  if (isRecurringCleaning(booking))
    return [
      getRecurrenceDescription(appointment, weekly_recurrence),
      t(`.appointment.recurrent.${type}`, { formattedDate }),
    ];
  // Capitalized because the date opens this line, whereas in the other texts it follows some
  // words.
  if (isOrder(booking)) return [t('.appointment.order', { formattedDate: capitalize(formattedDate) })];
  if (!isRecurringChildcare(booking)) return [t('.appointment.potential', { formattedDate })];
  // A `starts_at` of 2027-04-01 gives "Apr 2027" even if the appointment is in March. Without it,
  // the month of the appointment is used.
  const startingDate = formatDate(starts_at ?? appointment, FORMATS.DATE.MONTH_YEAR_SHORTER);
  return [t('.appointment.recurrent.childcare_potential', { startingDate })];
};
