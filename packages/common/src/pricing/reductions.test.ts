import { calculatePromoAndGiftValues } from './reductions';
import type { Promotion } from './types';

it.each<[number, Promotion['calculation_type'], number]>([
  [500, 'fixed', 500],
  [15, 'percent', 499], // of 33.33: 4.9995
  [300, 'per_hour', 750],
])('values a promotion of %d, %s', (amount, calculation_type, promoValue) => {
  const values = calculatePromoAndGiftValues({
    priceBeforeReduction: 3333,
    promotion: { amount, calculation_type },
    giftCard: {},
    durationInHours: 2.5,
  });
  expect(values).toEqual({ promoValue, giftValue: 0 });
});
