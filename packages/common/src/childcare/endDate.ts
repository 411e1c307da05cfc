import { parseMinuteOfDay } from '../dates/clockMinutes';
import { setTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import { getDefaultSpotTimeRange } from './defaultTimes';

const LAST_NIGHT_HOUR = Math.floor(parseMinuteOfDay(getDefaultSpotTimeRange(true).end) / 60);

/** Night care that ends after midnight ends on the day after its appointment. */
export const getEndDateForSpotChildcare = (appointment: DateTime, endTime: string, isNightCare: boolean) => {
  const end = setTime(appointment, endTime);
  return isNightCare && end.hour() <= LAST_NIGHT_HOUR ? end.add(1, 'day') : end;
};
