import type { BasketPrices } from './types';

export type PricesToPay = {
  prices: BasketPrices;
  /** Member prices apply. */
  hasMembership: boolean;
};

/** The amounts that the customer pays: childcare has none for members. */
export const getPaidAmounts = ({ prices, hasMembership }: PricesToPay) =>
  hasMembership && prices.kind !== 'childcare' ? prices.membership : prices;
