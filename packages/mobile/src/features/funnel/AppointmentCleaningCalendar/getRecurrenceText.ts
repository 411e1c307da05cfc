import { nextPrestationText } from '@tolvik/common/bookings/appointmentTexts';
import { getRhythm } from '@tolvik/common/bookings/rhythm';
import { type DateFormat, FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';

const t = translate('screens.cleaning_appointment_calendar');

const { DAY_MONTH, WEEKDAY, WEEKDAY_PLURAL } = FORMATS.DATE;

const RHYTHM_TEXTS = {
  weekly: { lead: '.then_all', closing: undefined },
  biweekly: { lead: '.then', closing: '.week' },
  every_4_weeks: { lead: '.then_month', closing: '.month' },
} as const;

/** "tous les jeudis", but "every Thursday". */
const getWeekdayFormat = (rhythm: keyof typeof RHYTHM_TEXTS) =>
  rhythm === 'weekly' && getI18nLocale() === 'fr' ? WEEKDAY_PLURAL : WEEKDAY;

/** Adds a space before words such as "sur deux.", but not before a full stop. */
const getClosing = (key?: '.week' | '.month') => {
  const closing = key ? t(key) : '.';
  return closing.startsWith('.') ? closing : ` ${closing}`;
};

type Sessions = { weeklyRecurrence: number | null; previousDay?: DateTime | null; firstDay: DateTime };

/**
 * For example: "Next session on **5 March**, then every other **Monday**." If the day has
 * changed, `previous` holds the old text, to be struck out.
 */
export const getRecurrenceText = ({ weeklyRecurrence, previousDay, firstDay }: Sessions) => {
  const changedDay = previousDay?.isSame(firstDay, 'day') ? undefined : previousDay;
  const compare = (format: DateFormat) => ({
    previous: changedDay ? formatDate(changedDay, format) : undefined,
    current: formatDate(firstDay, format),
  });
  const rhythm = getRhythm(weeklyRecurrence);
  const texts = rhythm && RHYTHM_TEXTS[rhythm.name];
  return {
    introduction: nextPrestationText(weeklyRecurrence, Boolean(previousDay)),
    date: compare(DAY_MONTH),
    rhythm: texts && {
      lead: t(texts.lead),
      weekday: compare(getWeekdayFormat(rhythm.name)),
      closing: getClosing(texts.closing),
    },
  };
};
