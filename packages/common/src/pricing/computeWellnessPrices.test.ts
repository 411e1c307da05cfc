import { localDateTime } from '../dates/localDateTime';
import { computeWellnessPrices, type WellnessBasket } from './computeWellnessPrices';
import { createUniverse } from './universe.fixture';

const universe = createUniverse(
  'massage',
  {
    massage: [
      { reference: 'short', prices: 4000, member_prices: 3000 },
      { reference: 'long', prices: 6000, member_prices: 4500 },
    ],
  },
  { minimum_price: 5000, membership_minimum_price: 4000 },
);
const SUNDAY = localDateTime('2026-07-05T10:00:00');

const price = (prestations: string[], basket: Partial<WellnessBasket> = {}) =>
  computeWellnessPrices({
    universe,
    zone: 1,
    basketContent: [{ reference: 'massage', prestations }],
    ...basket,
  });

it.each<[string, string, Partial<WellnessBasket>, standard: object, member: object]>([
  ['a prestation', 'short', {}, { totalPrice: 4000 }, { totalPrice: 3000, reduction: 1000 }],
  [
    'the minimum price, if the customer accepts it',
    'short',
    { minPriceSurchargeAccepted: true },
    { minPriceSurcharge: 1000, totalPrice: 5000 },
    { minPriceSurcharge: 1000, totalPrice: 4000, reduction: 1000 },
  ],
  [
    'a surcharge, which counts towards the minimum price',
    'short',
    { minPriceSurchargeAccepted: true, primaryAppointment: SUNDAY },
    { appointmentSurcharge: 1000, minPriceSurcharge: 0, totalPrice: 5000 },
    { appointmentSurcharge: 750, minPriceSurcharge: 250, totalPrice: 4000, reduction: 1000 },
  ],
  [
    'a promotion on the price with surcharge, and a gift card',
    'long',
    {
      primaryAppointment: SUNDAY,
      promotion: { amount: 10, calculation_type: 'percent' },
      giftCard: { code: 'GIFT', value: 300 },
    },
    { promoValue: 700, giftValue: 300, totalPrice: 6000, appointmentSurchargeReason: 'sunday' },
    { promoValue: 525, giftValue: 300, totalPrice: 4425, reduction: 1750 },
  ],
  [
    'a promotion that exceeds the price',
    'short',
    { promotion: { amount: 9000, calculation_type: 'fixed' } },
    { promoValue: 9000, totalPrice: 0 },
    { promoValue: 9000, totalPrice: 0 },
  ],
  [
    'an hourly promotion, which does not apply',
    'short',
    { promotion: { amount: 300, calculation_type: 'per_hour' } },
    { promoValue: 0, totalPrice: 4000 },
    { promoValue: 0, totalPrice: 3000 },
  ],
  ['a tip, which is not in the total', 'short', { tipAmount: 200 }, { tipAmount: 200, totalPrice: 4000 }, {}],
])('computes the total with %s', (_, prestation, basket, standard, member) => {
  const prices = price([prestation], basket);
  expect(prices).toMatchObject(standard);
  expect(prices.membership).toMatchObject(member);
});

it('charges nothing for an empty basket, even late in the evening', () => {
  const prices = price([], {
    primaryAppointment: localDateTime('2026-07-01T21:00:00'),
    minPriceSurchargeAccepted: true,
  });
  expect(prices).toMatchObject({
    appointmentSurchargeReason: 'after_8pm',
    appointmentSurcharge: 0,
    minPriceSurcharge: 0,
    totalPrice: 0,
  });
  expect(prices.membership.totalPrice).toBe(0);
});

it('applies a combo only if the same person books both prestations', () => {
  const comboPrices = [{ prestations: ['short'], combo_with: ['long'], price_adjustment: -1000 }];
  const person = (...prestations: string[]) => ({ reference: 'massage', prestations });
  const apart = price([], { comboPrices, basketContent: [person('short'), person('long')] });
  const together = price([], { comboPrices, basketContent: [person('short', 'long')] });
  expect([apart.totalPrice, apart.comboPriceReduction]).toEqual([10000, 0]);
  expect([together.totalPrice, together.comboPriceReduction]).toEqual([9000, 1000]);
});
