import { FORMATS, formatDate } from '../dates/formatDate';
import { formatStandardTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import { capitalize } from '../format/capitalize';
import { translate } from '../texts/translate';

const t = translate('appointment.primary');

/** "Lun. 21 déc. de 10:00 à 12:00". An end after midnight also shows its weekday. */
export const formatPrimaryAppointmentWithDuration = (start?: DateTime | null, minutes?: number | null) => {
  if (!start || !minutes) return '-';
  const end = start.add(minutes, 'minute');
  const endsOnNextDay = end.isAfter(start, 'day');
  return t(endsOnNextDay ? '.with_duration_overflow' : '.with_duration', {
    date: capitalize(formatDate(start, FORMATS.DATE.WEEKDAY_DAY_MONTH_SHORT)),
    startTime: formatStandardTime(start),
    endTime: formatStandardTime(end),
    nextDay: formatDate(end, FORMATS.DATE.WEEKDAY_SHORT),
  });
};
