import type { Universe } from '../catalogue/types';
import type { DateTime } from '../dates/localDateTime';

/** All amounts are cents of the country's currency. */

export type Promotion = {
  success: boolean;
  code: string;
  message: string;
  amount: number;
  relative: boolean;
  calculation_type: 'fixed' | 'percent' | 'per_hour';
};

export type GiftCard = {
  code: string;
  value: number;
};

/** Unknown as long as no address is chosen. */
export type ZoneNumber = number | null | undefined;

/** What every basket is priced with, next to what it holds. */
export type PricedAppointment = {
  universe: Universe;
  primaryAppointment?: DateTime | null;
  promotion?: Pick<Promotion, 'amount' | 'calculation_type'> | null;
  /** Without a value as long as the basket has no gift card. */
  giftCard?: Partial<GiftCard> | null;
  tipAmount?: number | null;
};

/** Cleaning and childcare are priced by the hour. */
export type HourlyAppointment = PricedAppointment & {
  /** Minutes, once chosen. */
  duration?: number | null;
};

/** A price that a prestation gets when one of its partners is booked for the same person. */
export type ComboPrice = {
  prestations: string[];
  combo_with: string[];
  /** Every complex prestation of the category is a partner too. */
  combo_include_complex_prestations?: boolean;
  price_by_zone?: Record<number, number> | null;
  /** Signed, added to the usual price. */
  price_adjustment?: number | null;
};

export type PrestationPrice = {
  standard: number;
  /** The standard price with its combo. */
  reduced: number;
  membership?: number;
  membershipReduced?: number;
};

export type PricesByPrestation = Record<string, PrestationPrice>;

export type BasketCategoryWithPrices = {
  reference: string;
  prestations: string[];
  prestationsPrices: PricesByPrestation;
  price: PrestationPrice;
};

export type HourlySurchargeReason = 'before_8am' | 'after_8pm';
export type DailySurchargeReason = 'sunday' | 'holiday';
export type SurchargeReason = HourlySurchargeReason | DailySurchargeReason;

type WellnessMembership = {
  reduction: number;
  totalPrice: number;
  minPriceSurcharge: number;
  appointmentSurcharge: number;
  promoValue: number;
  giftValue: number;
  comboPriceReduction: number;
};

/** Optional fields are unknown as long as nothing can be priced. */
export type WellnessPrices = {
  kind: 'wellness';
  totalPrice: number;
  /** Lifts the basket to the minimum price of the universe. */
  minPriceSurcharge: number;
  appointmentSurcharge?: number;
  appointmentSurchargeReason?: SurchargeReason;
  promoValue?: number;
  giftValue?: number;
  tipAmount: number;
  comboPriceReduction: number;
  basketContentWithPrices: BasketCategoryWithPrices[];
  membership: WellnessMembership;
};

export type CleaningAmounts = {
  /** One hour of the prestation with its options. */
  hourlyPrice: number;
  hourlyPriceSurcharge?: number;
  appointmentSurcharge?: number;
  appointmentSurchargeReason?: SurchargeReason;
  totalHourlyPrice: number;
  totalHourlyPriceAfterTax: number;
  totalPrice: number;
  /** The whole appointment once its duration is chosen, one hour before. */
  totalPriceToShow: number;
  totalPriceAfterTax: number;
  /** What the state gives back of `totalPriceToShow`. */
  taxAmount?: number;
  minPriceSurcharge: number;
  promoValue?: number;
  giftValue?: number;
  tipAmount: number;
  /** Known only when the catalogue gives the prices. */
  prestationHourlyPrice?: number;
  productPrestationHourlyPrice?: number;
};

export type CleaningPrices = CleaningAmounts & {
  kind: 'cleaning';
  membership: CleaningAmounts & { reduction: number; hourlyPriceReduction: number };
};

/** Recurring childcare is priced by the month, the other by the appointment. */
export type ChildcarePrices = {
  kind: 'childcare';
  hourlyPrice: number;
  totalHourlyPrice: number;
  totalHourlyPriceAfterTax: number;
  totalPrice: number;
  weeklyTotalPrice: number;
  allowanceAmount: number;
  totalPriceAfterAllowance: number;
  totalPriceTaxCredit: number;
  /** What remains to pay each month. */
  monthlyEstimation: number;
  /** What the pro earns in an hour. */
  proPrice: number;
  minPriceSurcharge: number;
  hourlyPriceSurcharge?: number;
  appointmentSurcharge?: number;
  appointmentSurchargeReason?: DailySurchargeReason;
  promoValue?: number;
  giftValue?: number;
  tipAmount: number;
};

export type BasketPrices = WellnessPrices | CleaningPrices | ChildcarePrices;
