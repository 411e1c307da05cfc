import { getI18nLocale, translate } from '../texts/translate';
import { formatNumber, type NumberOptions } from './formatNumber';

const durations = translate('durations');
const ordinalSuffixes = translate('base.ordinal_suffixes');

/** 65 minutes give "1h05", 120 "2h", 45 "45min". */
export const formatDuration = (minutes = 0) => {
  const hours = Math.floor(minutes / 60);
  if (hours <= 0) return durations('.minutes', { minutes });
  const rest = minutes % 60;
  return durations('.hours_minutes', { hours, minutes: rest === 0 ? '' : String(rest).padStart(2, '0') });
};

export const formatFloatNumber = (value: number) => formatNumber(value, 'decimal');

/** Rounded to one decimal. "0" for a pro without ratings. */
export const formatRating = (rating?: number | null, maximum?: number) => {
  const text = formatFloatNumber(Math.round((rating || 0) * 10) / 10);
  return maximum === undefined ? text : `${text}/${maximum}`;
};

/** 25 gives "25%" in every language: the French space before the sign is removed. */
export const formatPercentage = (percent: number, options?: NumberOptions) =>
  formatNumber(percent / 100, 'percent', options).replace(/\s/g, '');

const getEnglishOrdinalCategory = (rank: number) => {
  const lastTwoDigits = rank % 100;
  if (lastTwoDigits >= 11 && lastTwoDigits <= 13) return 'other';
  return (['other', 'one', 'two', 'few'] as const)[rank % 10] ?? 'other';
};

/** Hand-written, because the JavaScript engine on phones has no `Intl.PluralRules`. */
const getOrdinalCategory = (rank: number) => {
  if (getI18nLocale() === 'en') return getEnglishOrdinalCategory(rank);
  return rank === 1 ? 'one' : 'other';
};

/** "1ère", "2e"; "1st", "2nd", "11th" */
export const formatOrdinal = (rank: number) => `${rank}${ordinalSuffixes(`.${getOrdinalCategory(rank)}`)}`;
