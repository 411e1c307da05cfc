import { FORMATS, formatDate } from '../dates/formatDate';
import type { DateTimeInput } from '../dates/localDateTime';
import { capitalize } from '../format/capitalize';
import { formatPrice, formatPricePerHour, formatPricePerSession } from '../format/prices';
import { translate } from '../texts/translate';
import { getRhythm } from './rhythm';

const t = translate('cleaning.recurrence');

const RHYTHM_TEXTS = {
  weekly: '.every_days',
  biweekly: '.once_every_two_weeks',
  every_4_weeks: '.once_every_four_weeks',
} as const;

/** "Lundi 21 décembre", "Tous les lundis", "2 fois par semaine" */
export const getRecurrenceDescription = (date: DateTimeInput, weeklyRecurrence?: number | null) => {
  if (!weeklyRecurrence) return capitalize(formatDate(date, FORMATS.DATE.WEEKDAY_DAY_MONTH));
  const rhythm = getRhythm(weeklyRecurrence);
  return rhythm
    ? t(RHYTHM_TEXTS[rhythm.name], { day: formatDate(date, FORMATS.DATE.WEEKDAY) })
    : t('.several', { recurrence: weeklyRecurrence });
};

type CleaningPrice = { duration?: number | null; isRecurrent?: boolean; price?: number | null };

/** Without a duration, `price` is the price of one hour. */
export const formatCleaningPrice = ({ duration, isRecurrent, price }: CleaningPrice) => {
  if (!duration) return formatPricePerHour(price);
  return isRecurrent ? formatPricePerSession(price) : formatPrice(price);
};
