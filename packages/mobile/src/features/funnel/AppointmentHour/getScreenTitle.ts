/*
 * Chooses the translated title for the hour screen from the basket mode, the kind of service and
 * the recurrence.
 */
import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.appointment_hour.titles');

type Cleaning = { isRecurringCleaning: boolean; appointmentDate: DateTime };

/**
 * Only a single cleaning names its date, since a recurring one isn't tied to one day.
 */
export const getCleaningTitle = ({ isRecurringCleaning, appointmentDate }: Cleaning) =>
  isRecurringCleaning
    ? t('.recurring')
    : t('.spot', { date: formatDate(appointmentDate, FORMATS.DATE.WEEKDAY_DAY_MONTH) });

type Step = Cleaning & {
  isCleaning: boolean;
  mode: BasketMode;
  shouldUpdateAllOccurrences: boolean;
  weeklyRecurrence: number | null;
};

export const getScreenTitle = ({
  isCleaning,
  mode,
  shouldUpdateAllOccurrences,
  weeklyRecurrence,
  ...cleaning
}: Step) => {
  // Checked first, so a modification gets its own title for cleanings and other services alike.
  if (mode === 'modification') {
    // A null recurrence counts as 0. Two sessions per week with all occurrences updated gives the
    // plural title, and the same booking with one occurrence updated gives the singular one.
    const changesSeveral = (weeklyRecurrence ?? 0) > 0 && shouldUpdateAllOccurrences;
    return t(changesSeveral ? '.modification.multiple' : '.modification.only_one');
  }
  return isCleaning ? getCleaningTitle(cleaning) : t('.main');
};
