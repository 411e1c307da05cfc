import { PREVIOUS_PRO_CHOICES } from './references';
import type { BookingProChoice, ProChoice, ProChoiceValue } from './types';

const { ONLY, IF_POSSIBLE, NOT_THIS_TIME, EXCEPT } = PREVIOUS_PRO_CHOICES;

type WithValue = { value?: ProChoiceValue | null };

export const isWanted = ({ value }: WithValue) => value === ONLY || value === IF_POSSIBLE;

export const isNotWanted = ({ value }: WithValue) => value === EXCEPT || value === NOT_THIS_TIME;

/** The customer accepts only the wanted pros. */
export const areExclusive = (choices: WithValue[]) => {
  const wanted = choices.filter(isWanted);
  return wanted.length > 0 && wanted.every(({ value }) => value === ONLY);
};

export const switchChoices = (choices: ProChoice[], from: ProChoiceValue, to: ProChoiceValue) =>
  choices.map((choice) => (choice.value === from ? { ...choice, value: to } : choice));

/** Copies `choice`, the field of a booking, to `value`, the field of the basket. */
export const transformBackChoices = (choices: BookingProChoice[] | null | undefined) =>
  (choices ?? []).map((entry) => ({ ...entry, value: entry.choice }));
