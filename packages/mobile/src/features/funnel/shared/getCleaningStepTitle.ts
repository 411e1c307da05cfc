import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { translate } from '@tolvik/common/texts/translate';

/** Both steps have the same keys for their titles. */
type Step = 'cleaning_duration' | 'cleaning_appointment_calendar';

type Cleaning = { isRecurrent: boolean; mode: BasketMode; shouldUpdateAllOccurrences: boolean };

/** The title depends on whether the customer changes all sessions of a regular cleaning, or a single one. */
export const getCleaningStepTitle = (
  step: Step,
  { isRecurrent, mode, shouldUpdateAllOccurrences }: Cleaning,
) => {
  const t = translate(`screens.${step}.titles`);
  if (mode !== 'modification') return t(isRecurrent ? '.recurring' : '.spot');
  return t(isRecurrent && shouldUpdateAllOccurrences ? '.modification.multiple' : '.modification.only_one');
};
