import { hasBasketReachedMinimumPrice } from './hasBasketReachedMinimumPrice';

const booked = [{ reference: 'woman', prestations: ['woman_cut'] }];
const empty = [{ reference: 'woman', prestations: [] }];

it.each([
  ['a price at the minimum', true, booked, 3000, false],
  ['a price below it', false, booked, 2999, false],
  ['a price below it with the rest accepted', true, booked, 2999, true],
  ['nothing booked, whatever was accepted', false, empty, 0, true],
])(
  'has reached the minimum (%s): %s',
  (_, isReached, basketContent, currentPrice, minPriceSurchargeAccepted) => {
    const basket = { basketContent, currentPrice, minimumPrice: 3000, minPriceSurchargeAccepted };
    expect(hasBasketReachedMinimumPrice(basket)).toBe(isReached);
  },
);
