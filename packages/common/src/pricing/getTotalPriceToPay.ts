import type { BasketPrices } from './types';

export type PricesToPay = {
  prices: BasketPrices;
  /** True for members, and for customers who join the club with this booking. */
  hasMembership: boolean;
};

/** The member amounts for members, else the standard ones. Childcare has no member amounts. */
export const getPaidAmounts = ({ prices, hasMembership }: PricesToPay) =>
  hasMembership && prices.kind !== 'childcare' ? prices.membership : prices;

export const getTotalPriceToPay = (toPay: PricesToPay) => getPaidAmounts(toPay).totalPrice;
