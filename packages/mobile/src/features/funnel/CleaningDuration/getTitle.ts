import type { BasketMode } from '@tolvik/common/bookings/basketModes';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.cleaning_duration.titles');

type Cleaning = { isRecurrent: boolean; mode: BasketMode; shouldUpdateAllOccurrences: boolean };

/** One session or all of them: a regular cleaning can also be changed for a single day. */
export const getTitle = ({ isRecurrent, mode, shouldUpdateAllOccurrences }: Cleaning) => {
  if (mode !== 'modification') return t(isRecurrent ? '.recurring' : '.spot');
  return t(isRecurrent && shouldUpdateAllOccurrences ? '.modification.multiple' : '.modification.only_one');
};
