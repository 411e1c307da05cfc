import type { BasketContent, Universe } from '../src/catalogue/types';
import { localDateTime } from '../src/dates/localDateTime';
import { computePrices } from '../src/pricing/computePrices';
import type { ComboPrice } from '../src/pricing/types';
import { buildLargeCatalogue } from './largeCatalogue';
import { measure } from './measure';

const listReferences = (universe: Universe) =>
  universe.categories.map((category) => ({
    reference: category.reference,
    prestations: category.subcategories.flatMap(({ prestations }) =>
      prestations.map(({ reference }) => reference),
    ),
  }));

/** The worst case: every prestation has a combo price with the first 20 of its category. */
const createComboPrices = (content: BasketContent): ComboPrice[] =>
  content.map(({ prestations }) => ({
    prestations,
    combo_with: prestations.slice(0, 20),
    combo_include_complex_prestations: true,
    price_adjustment: -200,
  }));

/** Milliseconds to price a basket of four people with three prestations each. */
export const measurePricing = () => {
  const universe = buildLargeCatalogue().find(({ reference }) => reference === 'beauty');
  if (!universe) throw new Error('The large catalogue has no beauty universe');
  const categories = listReferences(universe);
  const combos = createComboPrices(categories);
  const basketContent = categories
    .slice(0, 4)
    .map(({ reference, prestations }) => ({ reference, prestations: prestations.slice(-3) }));
  const primaryAppointment = localDateTime('2026-07-15T10:00:00');
  return measure(() =>
    computePrices({
      universe,
      basketContent,
      primaryAppointment,
      zone: 2,
      comboPrices: combos,
      membershipComboPrices: combos,
      minPriceSurchargeAccepted: true,
      promotion: { amount: 10, calculation_type: 'percent' },
    }),
  );
};
