import { hasBasketReachedMinimumPrice } from './hasBasketReachedMinimumPrice';

const booked = [{ reference: 'woman', prestations: ['woman_cut'] }];
const empty = [{ reference: 'woman', prestations: [] }];

it.each([
  ['a price at the minimum', true, booked, 3000, false],
  ['a lower price', false, booked, 2999, false],
  ['a lower price and the surcharge accepted', true, booked, 2999, true],
  ['an empty basket and the surcharge accepted', false, empty, 0, true],
])(
  'with %s, the minimum is reached: %s',
  (_, isReached, basketContent, currentPrice, minPriceSurchargeAccepted) => {
    const basket = { basketContent, currentPrice, minimumPrice: 3000, minPriceSurchargeAccepted };
    expect(hasBasketReachedMinimumPrice(basket)).toBe(isReached);
  },
);
