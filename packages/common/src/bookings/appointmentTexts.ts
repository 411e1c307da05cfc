// biome-ignore-all lint/suspicious/noThenProperty: these are texts, which nothing awaits
import { FORMATS, formatDate } from '../dates/formatDate';
import { formatTime } from '../dates/formatTime';
import type { DateTimeInput } from '../dates/localDateTime';
import { capitalize } from '../format/capitalize';
import { translate } from '../texts/translate';
import { isPunctualRecurrence } from './recurrence';
import { getRhythm } from './rhythm';

const t = translate('appointment');

type Appointment = DateTimeInput | null | undefined;
type TextFamily = 'primary' | 'primary_condensed' | 'recurrence';

/** For the middle of a sentence: "Fri 5 Dec at 14:30". */
export const formatDayAndTime = (moment: Appointment) =>
  moment ? formatDate(moment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT) : '';

/** A recurrence is told by its first session, and by the day and time of the next one. */
const formatAppointment = (
  family: TextFamily,
  appointment: Appointment,
  weeklyRecurrence?: number | null,
  nextSession?: Appointment,
) => {
  if (!appointment) return '-';
  const first = formatDayAndTime(appointment);
  if (!weeklyRecurrence) return capitalize(first);

  const session = nextSession ?? appointment;
  return t(`.${family}.${getRhythm(weeklyRecurrence)?.name ?? 'several'}`, {
    first,
    day: formatDate(session, FORMATS.DATE.WEEKDAY),
    time: formatTime(session),
    recurrence: weeklyRecurrence,
  });
};

export const formatPrimaryAppointment = (appointment: Appointment, weeklyRecurrence?: number | null) =>
  formatAppointment('primary', appointment, weeklyRecurrence);

export const formatPrimaryAppointmentCondensed = (
  appointment: Appointment,
  weeklyRecurrence?: number | null,
) => formatAppointment('primary_condensed', appointment, weeklyRecurrence);

/** `then` continues a sentence about the first session; what takes place once has nothing to continue with. */
export const composeFormattedAppointmentRecurrence = (
  appointment: Appointment,
  weeklyRecurrence?: number | null,
  nextSession?: Appointment,
) => {
  const formattedRecurrence = formatAppointment('recurrence', appointment, weeklyRecurrence, nextSession);
  const isOver = !appointment || isPunctualRecurrence(weeklyRecurrence);
  return {
    formattedRecurrence,
    then: isOver ? '' : t('.recurrence.then', { then: t('.then'), formattedRecurrence }),
  };
};

/** Introduces the date of a session. A day that was already set makes it the next session, not the first. */
export const nextPrestationText = (weeklyRecurrence: number | null | undefined, hasPreviousDay: boolean) => {
  if (!weeklyRecurrence) return t('.prestation_on');
  return hasPreviousDay ? t('.prestation_on_modified') : t('.first_prestation_on');
};
