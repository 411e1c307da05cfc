import { prestationRulesByCategory } from './prestationRulesByCategory';
import { FEET_PERMANENT_NAIL_POLISH, HANDS_GEL_NAIL_POLISH, MANICURE, PEDICURE } from './references';
import type { BasketCategory, BasketContent } from './types';

/** `added` is the prestation that the customer just added, undefined after a removal. */
const applyRulesToPrestations = (category: string, prestations: string[], added?: string) =>
  (prestationRulesByCategory[category] ?? []).reduce((result, rule) => rule(result, added), prestations);

const addPrestation = ({ reference, prestations }: BasketCategory, added: string) =>
  applyRulesToPrestations(reference, [...prestations, added], added);

const removePrestation = ({ reference, prestations }: BasketCategory, removed: string) =>
  applyRulesToPrestations(
    reference,
    prestations.filter((prestation) => prestation !== removed),
  );

/** Adds a prestation for the person at `index`, or removes it. */
export const updateBasketContentByIndex = (
  index: number,
  prestation: string,
  isAdding: boolean,
  content: BasketContent,
): BasketContent => {
  const update = isAdding ? addPrestation : removePrestation;
  return content.map((entry, position) =>
    position === index ? { ...entry, prestations: update(entry, prestation) } : entry,
  );
};

/** False if the rules would remove the prestation at once, because another one that it requires is missing. */
export const canIncludePrestation = (prestation: string, entry: BasketCategory) =>
  addPrestation(entry, prestation).includes(prestation);

/** Permanent polish needs prepared nails: ask for confirmation before the manicure or pedicure is removed. */
export const shouldNotRemovePrestation = (prestation: string, { prestations }: BasketCategory) => {
  const isChosenWith = (polish: string) => prestations.includes(prestation) && prestations.includes(polish);
  if (prestation === MANICURE) return isChosenWith(HANDS_GEL_NAIL_POLISH);
  if (prestation === PEDICURE) return isChosenWith(FEET_PERMANENT_NAIL_POLISH);
  return false;
};
