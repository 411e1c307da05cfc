import type { BasketPrices } from './types';

type PricesToPay = { prices: BasketPrices; hasMembership: boolean };

/** Membership changes nothing in the price of childcare. */
export const getTotalPriceToPay = ({ prices, hasMembership }: PricesToPay) =>
  hasMembership && prices.kind !== 'childcare' ? prices.membership.totalPrice : prices.totalPrice;
