/*
 * Texts for how often a cleaning takes place: a fixed one for a spot booking, and one for a
 * recurrence that depends on what the universe offers.
 */
import { getRecurrenceName } from '@tolvik/common/catalogue/recurrences';
import type { Universe } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket.cleaning.services.frequency');

export const getSpotFrequencyText = () => t('.spot');

/** Undefined until the customer has chosen a frequency that the universe offers. */
export const getRecurrentFrequencyText = (
  weeklyRecurrence: number | null | undefined,
  weeklyRecurrences: Universe['weekly_recurrences'],
) => {
  // Zero passes this check; whether it has a name is left to the lookup.
  if (typeof weeklyRecurrence !== 'number') return undefined;
  const name = getRecurrenceName(weeklyRecurrence, weeklyRecurrences);
  // A missing name is returned as it is, so that no key is built from it.
  return name && t(`.recurrent.${name}`, { weeklyRecurrence });
};
