import { getI18nLocale } from '../texts/translate';
import { type DateTimeInput, localDateTime } from './localDateTime';
import { STANDARD_DATE_FORMAT } from './weekDays';

export const FORMATS = {
  DATE: {
    DEFAULT: 'date_default',
    ISO_8601: 'date_iso_8601',
    DEFAULT_SHORT: 'date_default_short',
    DAY_SHORT: 'date_day_short',
    DAY_MONTH: 'date_day_month',
    DAY_MONTH_SHORT: 'date_day_month_short',
    DAY_MONTH_YEAR_SHORT: 'date_day_month_year_short',
    MONTH_SHORT: 'date_month_short',
    MONTH_YEAR: 'date_month_year',
    MONTH_YEAR_SHORT: 'date_month_year_short',
    MONTH_YEAR_SHORTER: 'date_month_year_shorter',
    WEEKDAY: 'date_weekday',
    WEEKDAY_SHORT: 'date_weekday_short',
    WEEKDAY_PLURAL: 'date_weekday_plural',
    WEEKDAY_PLURAL_AT: 'date_weekday_plural_at',
    WEEKDAY_DAY_MONTH: 'date_weekday_day_month',
    WEEKDAY_DAY_MONTH_SHORT: 'date_weekday_day_month_short',
    WEEKDAY_DAY_MONTH_SHORT_AT: 'date_weekday_day_month_short_at',
  },
  DATETIME: {
    WEEKDAY_AT_TIME: 'datetime_weekday_at_time',
    WEEKDAY_DAY_MONTH_YEAR_AT_TIME: 'datetime_weekday_day_month_year_at_time',
    WEEKDAY_DAY_MONTH_AT_TIME_SHORT: 'datetime_weekday_day_month_at_time_short',
    TIMESTAMPS: 'datetime_timestamp',
    API_TIMESTAMP: 'datetime_api_timestamp',
  },
} as const;

const SHARED_PATTERNS = {
  date_default: 'DD/MM/YYYY',
  date_iso_8601: STANDARD_DATE_FORMAT,
  date_default_short: 'DD/MM/YY',
  date_day_short: 'DD',
  date_month_short: 'MMM',
  date_month_year: 'MMMM YYYY',
  date_month_year_short: 'MM/YY',
  date_month_year_shorter: 'MMM YYYY',
  date_weekday: 'dddd',
  date_weekday_short: 'ddd',
  date_weekday_plural: 'dddd[s]',
  datetime_timestamp: 'YYYY-MM-DDTHH:mm:ss',
  datetime_api_timestamp: 'YYYY-MM-DD HH:mm:ss',
};

/** French writes the first day of a month as "1er". */
const FRENCH_PATTERNS = {
  ...SHARED_PATTERNS,
  date_day_month: 'Do MMMM',
  date_day_month_short: 'Do MMM',
  date_day_month_year_short: 'Do MMM YYYY',
  date_weekday_day_month: 'dddd Do MMMM',
  date_weekday_day_month_short: 'ddd Do MMM',
  date_weekday_plural_at: '[les] dddd[s à]',
  date_weekday_day_month_short_at: 'ddd Do MMM [à]',
  datetime_weekday_at_time: 'dddd [à] HH[h]mm',
  datetime_weekday_day_month_year_at_time: 'dddd Do MMMM YYYY [à] HH[h]mm',
  datetime_weekday_day_month_at_time_short: 'ddd Do MMM [à] HH[h]mm',
};

export type DateFormat = keyof typeof FRENCH_PATTERNS;

const PATTERNS: Record<'fr' | 'en', Record<DateFormat, string>> = {
  fr: FRENCH_PATTERNS,
  en: {
    ...SHARED_PATTERNS,
    date_day_month: 'D MMMM',
    date_day_month_short: 'D MMM',
    date_day_month_year_short: 'D MMM YYYY',
    date_weekday_day_month: 'dddd D MMMM',
    date_weekday_day_month_short: 'ddd D MMM',
    date_weekday_plural_at: 'dddd[s at]',
    date_weekday_day_month_short_at: 'ddd D MMM [at]',
    datetime_weekday_at_time: 'dddd [at] HH:mm',
    datetime_weekday_day_month_year_at_time: 'dddd D MMMM YYYY [at] HH:mm',
    datetime_weekday_day_month_at_time_short: 'ddd D MMM [at] HH:mm',
  },
};

/** In the time zone of the given `DateTime`, and in the language of the app. */
export const formatDate = (date: DateTimeInput, format: DateFormat = 'date_default') =>
  localDateTime(date).format(PATTERNS[getI18nLocale()][format]);

/** The date format of the server: "YYYY-MM-DD". */
export const formatStandardDate = (date: DateTimeInput) => localDateTime(date).format(STANDARD_DATE_FORMAT);

/** The date-time format of the server: local time of the country without an offset. */
export const formateDateForAPI = (date: DateTimeInput) => formatDate(date, 'datetime_api_timestamp');
