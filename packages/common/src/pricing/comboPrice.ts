import type { Prestation } from '../catalogue/types';
import { memoizeByObject } from '../memoizeByObject';
import type { ComboPrice, ZoneNumber } from './types';

/** What a combo price depends on. */
export type ComboContext = {
  /** All prestations of the category in the catalogue. */
  categoryPrestations: Prestation[];
  /** What the same person books in this category. */
  bookedPrestations: string[];
  zone: ZoneNumber;
};

/** For a server configuration without combo prices. */
const NO_COMBOS: ComboPrice[] = [];

/** If several combos have a price for a prestation, the first one wins. */
const getCombosByPrestation = memoizeByObject((combos: ComboPrice[]) => {
  const pairs = combos.flatMap((combo) =>
    (combo.prestations ?? []).map((reference) => [reference, combo] as const),
  );
  return new Map(pairs.reverse());
});

const getNamedPartners = memoizeByObject((combo: ComboPrice) => new Set(combo.combo_with));
const getComplexPrestations = memoizeByObject(
  (prestations: Prestation[]) =>
    new Set(prestations.filter(({ complex }) => complex).map(({ reference }) => reference)),
);

/** Whether a partner is booked. A prestation can be its own partner. */
const hasPartner = (combo: ComboPrice, { categoryPrestations, bookedPrestations }: ComboContext) =>
  bookedPrestations.some(
    (reference) =>
      getNamedPartners(combo).has(reference) ||
      (combo.combo_include_complex_prestations && getComplexPrestations(categoryPrestations).has(reference)),
  );

/** The combo price if a partner is booked, else `basePrice`. */
export const calculateReducedPrice = <Price extends number | undefined>(
  reference: string,
  basePrice: Price,
  combos: ComboPrice[] | null | undefined,
  context: ComboContext,
): Price | number => {
  const combo = getCombosByPrestation(combos ?? NO_COMBOS).get(reference);
  if (!combo || !hasPartner(combo, context)) return basePrice;
  if (combo.price_by_zone && context.zone) return combo.price_by_zone[context.zone] || basePrice;
  return basePrice === undefined ? basePrice : basePrice + (combo.price_adjustment ?? 0);
};
