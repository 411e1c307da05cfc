import { hasBasketReachedMinimumPrice } from './hasBasketReachedMinimumPrice';

const booked = [{ reference: 'woman', prestations: ['woman_cut'] }];
const empty = [{ reference: 'woman', prestations: [] }];

it.each([
  ['a price at the minimum', booked, 3000, false, true],
  ['a price below it', booked, 2999, false, false],
  ['a price below it with the rest accepted', booked, 2999, true, true],
  ['nothing booked, whatever was accepted', empty, 0, true, false],
])('judges %s', (_, basketContent, currentPrice, minPriceSurchargeAccepted, isReached) => {
  const basket = { basketContent, currentPrice, minimumPrice: 3000, minPriceSurchargeAccepted };
  expect(hasBasketReachedMinimumPrice(basket)).toBe(isReached);
});
