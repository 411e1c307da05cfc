/*
 * Collects the values for getScreenTitle from the basket, so that the choice of title itself stays
 * a plain function without hooks.
 */
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { getScreenTitle } from './getScreenTitle';

export const useScreenTitle = (appointmentDate: DateTime) => {
  // Selects the whole basket, so the title is worked out again after any change to it.
  const { universe, mode, updateAllOccurrences, weekly_recurrence } = useAppSelector(({ basket }) => basket);
  return getScreenTitle({
    appointmentDate,
    isCleaning: isCleaningReference(universe),
    isRecurringCleaning: useAppSelector(isRecurringCleaningSelector),
    mode,
    shouldUpdateAllOccurrences: updateAllOccurrences,
    weeklyRecurrence: weekly_recurrence,
  });
};
