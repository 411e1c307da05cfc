import { calculatePromoAndGiftValues } from './reductions';
import type { Promotion } from './types';

it.each<[number, Promotion['calculation_type'], number]>([
  [500, 'fixed', 500],
  [15, 'percent', 499], // 15 % of 3333 is 499.95
  [300, 'per_hour', 750],
])('a promotion of %d (%s) reduces the price by %d', (amount, calculation_type, promoValue) => {
  const values = calculatePromoAndGiftValues({
    priceBeforeReduction: 3333,
    promotion: { amount, calculation_type },
    giftCard: {},
    durationInHours: 2.5,
  });
  expect(values).toEqual({ promoValue, giftValue: 0 });
});
