import { hasBasketReachedMinimumPrice } from './minimumPriceReached';

it.each([
  ['nothing booked, whatever was accepted', [], 5000, true, false],
  ['exactly the minimum', ['man_cut'], 3500, false, true],
  ['less than the minimum', ['man_cut'], 3499, false, false],
  ['less, with the surcharge accepted', ['man_cut'], 3499, true, true],
])('compares the basket with the minimum: %s', (_, prestations, currentPrice, isAccepted, isReached) => {
  const basketContent = [{ reference: 'man', prestations }];
  const basket = { basketContent, currentPrice, minimumPrice: 3500, minPriceSurchargeAccepted: isAccepted };
  expect(hasBasketReachedMinimumPrice(basket)).toBe(isReached);
});
