import { formatPrimaryAppointment } from '../bookings/appointmentTexts';
import { getRecurrenceDescription } from '../bookings/cleaningTexts';
import { isRecurrentRecurrence } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import { FORMATS, formatDate } from '../dates/formatDate';
import type { DateTime } from '../dates/localDateTime';
import { translate } from '../texts/translate';

const t = translate('basket.cleaning');

/** The customer chooses the day first, then the time: `primary` is missing until both are chosen. */
type ChosenAppointment = {
  primary?: DateTime | null;
  appointmentDate?: DateTime | null;
  weeklyRecurrence?: number | null;
};

const getKind = (weeklyRecurrence: ChosenAppointment['weeklyRecurrence']) =>
  isRecurrentRecurrence(weeklyRecurrence) ? 'recurrent' : 'spot';

export const getAppointmentAccordionTitle = ({
  primary,
  appointmentDate,
  weeklyRecurrence,
}: ChosenAppointment) => {
  if (primary) return formatPrimaryAppointment(primary, weeklyRecurrence);
  if (!appointmentDate) {
    return t(`.appointment_calendar.nothing_selected.${getKind(weeklyRecurrence)}.title`);
  }
  const rhythm = getRhythm(weeklyRecurrence)?.name ?? ((weeklyRecurrence ?? 0) > 1 ? 'several' : undefined);
  if (!rhythm) return getRecurrenceDescription(appointmentDate);
  return t(`appointment.primary.${rhythm}`, {
    first: formatDate(appointmentDate, FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT),
    day: formatDate(appointmentDate, FORMATS.DATE.WEEKDAY),
    recurrence: weeklyRecurrence,
  });
};

/** The text under the title, until the customer adds another possible time. */
export const getAppointmentDescriptionIfNoSecondary = ({
  primary,
  appointmentDate,
  weeklyRecurrence,
}: ChosenAppointment) => {
  const kind = getKind(weeklyRecurrence);
  if (primary) return t(`.appointment_hour.primary_with_no_secondary.${kind}.description`);
  if (!appointmentDate) return t(`.appointment_calendar.nothing_selected.${kind}.description`);
  if (!weeklyRecurrence) return t('.appointment_hour.date_selected_only.spot.description');
  return t(`.appointment_hour.date_selected_only.${weeklyRecurrence > 1 ? 'several' : 'weekly'}.description`);
};
