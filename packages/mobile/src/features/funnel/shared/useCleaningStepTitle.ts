import { translate } from '@tolvik/common/texts/translate';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';

/**
 * Depends on whether the customer books or changes all sessions of a regular cleaning, or a single one. Both steps have the
 * same keys for their titles.
 */
export const useCleaningStepTitle = (step: 'cleaning_duration' | 'cleaning_appointment_calendar') => {
  const t = translate(`screens.${step}.titles`);
  const isRecurrent = useAppSelector(isRecurringCleaningSelector);
  const { mode, updateAllOccurrences } = useAppSelector(({ basket }) => basket);
  if (mode !== 'modification') return t(isRecurrent ? '.recurring' : '.spot');
  return t(isRecurrent && updateAllOccurrences ? '.modification.multiple' : '.modification.only_one');
};
