// biome-ignore-all lint/suspicious/noThenProperty: the object with a `then` field holds texts and is never awaited
import { FORMATS, formatDate } from '../dates/formatDate';
import { formatStandardTime, formatTime } from '../dates/formatTime';
import type { DateTime, DateTimeInput } from '../dates/localDateTime';
import { capitalize } from '../format/capitalize';
import { translate } from '../texts/translate';
import { isPunctualRecurrence } from './recurrence';
import { getRhythm } from './rhythm';

const t = translate('appointment');

type Appointment = DateTimeInput | null | undefined;
type TextFamily = 'primary' | 'primary_condensed' | 'recurrence';

/** "Fri 5 Dec at 14:30", for use inside a sentence. */
export const formatDayAndTime = (moment: Appointment) =>
  moment ? formatDate(moment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT) : '';

/** A recurring appointment shows its first session, then the weekday and time of `nextSession`. */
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

/** `then` continues a sentence about the first session. It is empty without a recurrence. */
export const composeFormattedAppointmentRecurrence = (
  appointment: Appointment,
  weeklyRecurrence?: number | null,
  nextSession?: Appointment,
) => {
  const formattedRecurrence = formatAppointment('recurrence', appointment, weeklyRecurrence, nextSession);
  const hasNextSessions = appointment && !isPunctualRecurrence(weeklyRecurrence);
  return {
    formattedRecurrence,
    then: hasNextSessions ? t('.recurrence.then', { then: t('.then'), formattedRecurrence }) : '',
  };
};

/** The text before the date of a session. When a booking is modified, that is the next session, not the first. */
export const nextPrestationText = (weeklyRecurrence: number | null | undefined, hasPreviousDay: boolean) => {
  if (!weeklyRecurrence) return t('.prestation_on');
  return hasPreviousDay ? t('.prestation_on_modified') : t('.first_prestation_on');
};

/** "Lun. 21 déc. de 10:00 à 12:00". An end after midnight also shows its weekday. */
export const formatPrimaryAppointmentWithDuration = (start?: DateTime | null, minutes?: number | null) => {
  if (!start || !minutes) return '-';
  const end = start.add(minutes, 'minute');
  const endsOnNextDay = end.isAfter(start, 'day');
  return t(endsOnNextDay ? '.primary.with_duration_overflow' : '.primary.with_duration', {
    date: capitalize(formatDate(start, FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT)),
    startTime: formatStandardTime(start),
    endTime: formatStandardTime(end),
    nextDay: formatDate(end, FORMATS.DATE.WEEKDAY_SHORT),
  });
};
