import type { ChildcarePrices, CleaningPrices, WellnessPrices } from './types';

/** Used until the universe, the address and the configuration are known. */

export const DEFAULT_WELLNESS_BASKET_PRICES: WellnessPrices = {
  kind: 'wellness',
  comboPriceReduction: 0,
  basketContentWithPrices: [],
  totalPrice: 0,
  minPriceSurcharge: 0,
  tipAmount: 0,
  membership: {
    reduction: 0,
    totalPrice: 0,
    minPriceSurcharge: 0,
    appointmentSurcharge: 0,
    promoValue: 0,
    giftValue: 0,
    comboPriceReduction: 0,
  },
};

const EMPTY_CLEANING_AMOUNTS = {
  totalPriceAfterTax: 0,
  totalPriceToShow: 0,
  hourlyPrice: 0,
  totalHourlyPrice: 0,
  totalHourlyPriceAfterTax: 0,
  totalPrice: 0,
  minPriceSurcharge: 0,
  tipAmount: 0,
};

export const DEFAULT_CLEANING_BASKET_PRICES: CleaningPrices = {
  kind: 'cleaning',
  ...EMPTY_CLEANING_AMOUNTS,
  membership: { reduction: 0, hourlyPriceReduction: 0, ...EMPTY_CLEANING_AMOUNTS },
};

export const DEFAULT_CHILDCARE_BASKET_PRICES: ChildcarePrices = {
  kind: 'childcare',
  weeklyTotalPrice: 0,
  allowanceAmount: 0,
  totalPriceAfterAllowance: 0,
  totalPriceTaxCredit: 0,
  monthlyEstimation: 0,
  proPrice: 0,
  hourlyPrice: 0,
  totalHourlyPrice: 0,
  totalHourlyPriceAfterTax: 0,
  totalPrice: 0,
  minPriceSurcharge: 0,
  tipAmount: 0,
};
