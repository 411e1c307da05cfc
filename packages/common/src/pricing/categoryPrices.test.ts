import { basketContentPrices, categoryPrice, getCategoryPrestationsPrices } from './categoryPrices';
import type { ComboPrice } from './types';
import { createUniverse } from './universe.fixture';

const universe = createUniverse('haircut', {
  woman: [
    { reference: 'cut', prices: 4000, member_prices: 3000 },
    { reference: 'shampoo', prices: 1000, member_prices: 800 },
    { reference: 'color', prices: 6000, member_prices: null, complex: true },
    {
      reference: 'blow_dry',
      prices: [
        [1, 3000],
        [2, 3500],
      ],
      member_prices: [[2, 3000]],
    },
  ],
});

const shampooWithCut: ComboPrice = {
  prestations: ['shampoo'],
  combo_with: ['cut'],
  price_by_zone: { 1: 600, 3: 0 },
  price_adjustment: -100,
};
const comboWithComplex = (reference: string): ComboPrice => ({
  prestations: [reference],
  combo_with: null,
  combo_include_complex_prestations: true,
  price_adjustment: -500,
});

it.each<[string, { booked: string[]; combo?: ComboPrice; zone?: number | null; price: number }]>([
  ['adds up the prestations', { booked: ['cut', 'shampoo'], price: 5000 }],
  ['uses the price of the zone', { booked: ['blow_dry'], zone: 2, price: 3500 }],
  [
    'charges nothing for a prestation without a price in the zone',
    { booked: ['blow_dry'], zone: 3, price: 0 },
  ],
  ['ignores a prestation that is no longer in the catalogue', { booked: ['cut', 'gone'], price: 4000 }],
  ['charges a duplicate prestation only once', { booked: ['cut', 'cut'], price: 4000 }],
  [
    'applies a combo price if a partner is booked',
    { booked: ['cut', 'shampoo'], combo: shampooWithCut, price: 4600 },
  ],
  [
    'keeps the usual price without a partner, even with a complex prestation',
    { booked: ['shampoo', 'color'], combo: shampooWithCut, price: 7000 },
  ],
  [
    'keeps the usual price in a zone without a combo price',
    { booked: ['cut', 'shampoo'], combo: shampooWithCut, zone: 2, price: 5000 },
  ],
  [
    'treats a combo price of 0 as missing',
    { booked: ['cut', 'shampoo'], combo: shampooWithCut, zone: 3, price: 5000 },
  ],
  [
    'applies the price adjustment if the zone is unknown',
    { booked: ['cut', 'shampoo'], combo: shampooWithCut, zone: null, price: 4900 },
  ],
  [
    'applies a combo with complex prestations',
    { booked: ['color', 'cut'], combo: comboWithComplex('cut'), price: 9500 },
  ],
  [
    'lets a complex prestation be its own partner',
    { booked: ['color'], combo: comboWithComplex('color'), price: 5500 },
  ],
  [
    'ignores a combo for no prestation',
    { booked: ['cut'], combo: { prestations: null, combo_with: ['cut'] }, price: 4000 },
  ],
])('%s', (_, { booked, combo, zone = 1, price }) => {
  const basketCategory = { reference: 'woman', prestations: booked };
  const comboPrices = combo ? [combo] : null;
  expect(categoryPrice({ basketCategory, universe, zone, comboPrices })).toBe(price);
});

it('gives the price of each prestation if it is added to the basket', () => {
  const basketCategory = { reference: 'woman', prestations: ['cut'] };
  const prices = getCategoryPrestationsPrices({
    basketCategory,
    universe,
    zone: 1,
    comboPrices: [shampooWithCut],
    membershipComboPrices: [{ ...shampooWithCut, price_by_zone: null }],
  });
  expect(prices).toEqual({
    cut: { standard: 4000, reduced: 4000, membership: 3000, membershipReduced: 3000 },
    shampoo: { standard: 1000, reduced: 600, membership: 800, membershipReduced: 700 },
    color: { standard: 6000, reduced: 6000 },
    blow_dry: { standard: 3000, reduced: 3000 },
  });
});

it.each<[string, ComboPrice[], ComboPrice[], number]>([
  ['no combo', [], [], 12000],
  ['a combo for all customers', [comboWithComplex('color')], [], 11500],
  ['a combo for members', [], [{ ...comboWithComplex('color'), price_by_zone: { 1: 5000 } }], 11000],
])(
  'charges members the usual price of services without a member price: %s',
  (_, combos, memberCombos, total) => {
    const basketCategory = { reference: 'woman', prestations: ['cut', 'color', 'blow_dry'] };
    const { price } = basketContentPrices({
      basketCategory,
      universe,
      zone: 1,
      comboPrices: combos,
      membershipComboPrices: memberCombos,
    });
    expect(price).toMatchObject({ membership: 12000, membershipReduced: total });
  },
);
