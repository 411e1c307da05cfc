import { prestationRulesByCategory } from './prestationRulesByCategory';
import { FEET_PERMANENT_NAIL_POLISH, HANDS_GEL_NAIL_POLISH, MANICURE, PEDICURE } from './references';
import type { BasketCategory, BasketContent } from './types';

/** `added` is the prestation that the customer just added, undefined after a removal. */
const applyRulesToPrestations = (category: string, prestations: string[], added?: string) =>
  (prestationRulesByCategory[category] ?? []).reduce((result, rule) => rule(result, added), prestations);

/** The prestations of the person at `index`, after the customer has added or removed one. */
export const addOrRemovePrestation = (
  index: number,
  prestation: string,
  isAdding: boolean,
  content: BasketContent,
) => {
  const entry = content[index];
  if (!entry) return [];
  return isAdding
    ? applyRulesToPrestations(entry.reference, [...entry.prestations, prestation], prestation)
    : applyRulesToPrestations(
        entry.reference,
        entry.prestations.filter((reference) => reference !== prestation),
      );
};

export const updateBasketContentByIndex = (
  index: number,
  prestation: string,
  isAdding: boolean,
  content: BasketContent,
): BasketContent =>
  content.map((entry, position) =>
    position === index
      ? { ...entry, prestations: addOrRemovePrestation(index, prestation, isAdding, content) }
      : entry,
  );

/** False if the rules would remove the prestation at once, because another one that it requires is missing. */
export const canIncludePrestation = (prestation: string, { reference, prestations }: BasketCategory) =>
  applyRulesToPrestations(reference, [...prestations, prestation], prestation).includes(prestation);

/** Permanent polish needs prepared nails: ask for confirmation before the manicure or pedicure is removed. */
export const shouldNotRemovePrestation = (prestation: string, { prestations }: BasketCategory) => {
  const isChosenWith = (polish: string) => prestations.includes(prestation) && prestations.includes(polish);
  if (prestation === MANICURE) return isChosenWith(HANDS_GEL_NAIL_POLISH);
  if (prestation === PEDICURE) return isChosenWith(FEET_PERMANENT_NAIL_POLISH);
  return false;
};
