import { getDayNumber } from '../dates/clockMinutes';
import { getMax } from '../dates/compare';
import { FORMATS, formatDate } from '../dates/formatDate';
import { type DateTime, localDateTime } from '../dates/localDateTime';
import { WEEKDAY_DAY_MONTH_FORMAT } from '../dates/weekDays';
import { capitalize } from '../format/capitalize';
import { translate } from '../texts/translate';
import { isDateOneWeekAfter } from './bookableDates';

const t = translate('appointment');

const getDayName = (date: DateTime) => {
  const daysAhead = getDayNumber(date) - getDayNumber(localDateTime());
  if (daysAhead === 0) return t('.today');
  if (daysAhead === 1) return t('.tomorrow');
  return formatDate(date, FORMATS.DATE.WEEKDAY);
};

/** "Demain" and "mar. 22 déc." */
export const getDateLabel = (date: DateTime) =>
  [capitalize(getDayName(date)), date.format(WEEKDAY_DAY_MONTH_FORMAT)] as const;

/** Without a known day, the pro counts as busy for the next two weeks. */
export const getNextAvailabilityFromDate = (nextAvailableDay?: string | null) => {
  if (!nextAvailableDay) {
    const inTwoWeeks = localDateTime().add(2, 'week');
    return t('.available_after', { date: formatDate(inTwoWeeks, FORMATS.DATE.DAY_MONTH_SHORT) });
  }
  // A past date means that the pro is available today.
  const day = getMax(localDateTime(nextAvailableDay), localDateTime());
  const [dayName, shortDate] = getDateLabel(day);
  return t('.available_from', { date: (isDateOneWeekAfter(day) ? shortDate : dayName).toLowerCase() });
};
