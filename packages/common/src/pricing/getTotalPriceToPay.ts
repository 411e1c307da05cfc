import { getPaidAmounts, type PricesToPay } from './getPaidAmounts';

export const getTotalPriceToPay = (toPay: PricesToPay) => getPaidAmounts(toPay).totalPrice;
