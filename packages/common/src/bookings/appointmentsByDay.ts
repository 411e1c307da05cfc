import { sortAscending } from '../dates/compare';
import { FORMATS, formatDate, formatStandardDate } from '../dates/formatDate';
import { formatStandardTime, formatTime } from '../dates/formatTime';
import { type DateTime, type DateTimeInput, localDateTime } from '../dates/localDateTime';
import { translate } from '../texts/translate';
import { getRhythm } from './rhythm';

const t = translate('base');

/** One list for each day, the earliest first. */
const groupByDay = (appointments: readonly DateTime[]) => {
  const days = new Map<string, [DateTime, ...DateTime[]]>();
  for (const appointment of sortAscending(appointments)) {
    const day = formatStandardDate(appointment);
    const sameDay = days.get(day);
    if (sameDay) sameDay.push(appointment);
    else days.set(day, [appointment]);
  }
  return [...days.values()];
};

type DayAppointments = {
  day: DateTime;
  slots: { text: string; isPrimary: boolean; label: string }[];
};

export const getAppointmentsSortedByDay = (
  primary: DateTime | null | undefined,
  secondary: readonly DateTime[] = [],
): DayAppointments[] => {
  if (!primary) return [];
  return groupByDay([primary, ...secondary]).map((appointments) => ({
    day: appointments[0].startOf('day'),
    slots: appointments.map((appointment) => ({
      text: formatStandardTime(appointment),
      isPrimary: appointment.isSame(primary),
      label: formatDate(appointment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_YEAR_AT_TIME),
    })),
  }));
};

/** "lun. 21 déc. à 10h00, 11h00 ou mar. 22 déc. à 09h30". A recurring booking shows weekdays without dates. */
export const formatSecondaryAppointments = (
  appointments: readonly DateTimeInput[],
  weeklyRecurrence?: number | null,
) => {
  if (appointments.length === 0) return '-';
  const dayFormat = getRhythm(weeklyRecurrence)
    ? FORMATS.DATE.WEEKDAY_PLURAL_AT
    : FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT_AT;
  return groupByDay(appointments.map((appointment) => localDateTime(appointment)))
    .map(
      (sameDay) =>
        `${formatDate(sameDay[0], dayFormat)} ${sameDay.map((time) => formatTime(time)).join(', ')}`,
    )
    .join(` ${t('.or').trim()} `);
};
