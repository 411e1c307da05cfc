import { getMode, isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { getCleaningStepTitle } from './getCleaningStepTitle';

export const useCleaningStepTitle = (step: Parameters<typeof getCleaningStepTitle>[0]) =>
  getCleaningStepTitle(step, {
    isRecurrent: useAppSelector(isRecurringCleaningSelector),
    mode: useAppSelector(getMode),
    shouldUpdateAllOccurrences: useAppSelector(({ basket }) => basket.updateAllOccurrences),
  });
