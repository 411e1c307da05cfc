import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { translate } from '@tolvik/common/texts/translate';

/** Each of these steps has a text of its own for each case. */
type Step = 'cleaning_duration' | 'cleaning_appointment_calendar';

type Cleaning = { isRecurrent: boolean; mode: BasketMode; shouldUpdateAllOccurrences: boolean };

/** One session or all of them: a regular cleaning can also be changed for a single day. */
export const getCleaningStepTitle = (
  step: Step,
  { isRecurrent, mode, shouldUpdateAllOccurrences }: Cleaning,
) => {
  const t = translate(`screens.${step}.titles`);
  if (mode !== 'modification') return t(isRecurrent ? '.recurring' : '.spot');
  return t(isRecurrent && shouldUpdateAllOccurrences ? '.modification.multiple' : '.modification.only_one');
};
