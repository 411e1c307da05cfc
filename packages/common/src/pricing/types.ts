import type { Universe } from '../catalogue/types';
import type { DateTime } from '../dates/localDateTime';

/** All amounts are cents of the country's currency, except the `amount` of a promotion in percent. */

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

/** Unknown until an address is chosen. */
export type ZoneNumber = number | null | undefined;

/** What the price depends on in every universe, besides the content of the basket. */
export type PricedAppointment = {
  universe: Universe;
  primaryAppointment?: DateTime | null;
  promotion?: Pick<Promotion, 'amount' | 'calculation_type'> | null;
  giftCard?: Partial<GiftCard>;
  tipAmount?: number | null;
};

/** For cleaning and childcare, which have hourly prices. */
export type HourlyAppointment = PricedAppointment & {
  /** In minutes, once the customer has chosen it. */
  duration?: number | null;
};

/** A special price for `prestations` if the same person also books a partner: one of `combo_with`. */
export type ComboPrice = {
  prestations: string[] | null;
  combo_with: string[] | null;
  /** Every complex prestation of the category is a partner too. */
  combo_include_complex_prestations?: boolean;
  price_by_zone?: Record<number, number> | null;
  /** Added to the usual price; negative for a reduction. */
  price_adjustment?: number | null;
};

export type PrestationPrice = {
  standard: number;
  /** The standard price after a combo price is applied. */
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

/** Optional fields are missing until the price can be computed. */
export type WellnessPrices = {
  kind: 'wellness';
  totalPrice: number;
  /** Added to reach the minimum price of the universe. */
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
  /** The price of one hour with options. */
  hourlyPrice: number;
  hourlyPriceSurcharge?: number;
  appointmentSurcharge?: number;
  appointmentSurchargeReason?: SurchargeReason;
  totalHourlyPrice: number;
  totalHourlyPriceAfterTax: number;
  totalPrice: number;
  /** The price of the whole appointment, or of one hour until the duration is chosen. */
  totalPriceToShow: number;
  totalPriceAfterTax: number;
  /** The tax credit on `totalPriceToShow`. */
  taxAmount?: number;
  minPriceSurcharge: number;
  promoValue?: number;
  giftValue?: number;
  tipAmount: number;
  /** Only set when the prices come from the catalogue, like the next field. */
  prestationHourlyPrice?: number;
  productPrestationHourlyPrice?: number;
};

export type CleaningPrices = CleaningAmounts & {
  kind: 'cleaning';
  membership: CleaningAmounts & { reduction: number; hourlyPriceReduction: number };
};

/** Totals are per month for recurring childcare, and per appointment for occasional childcare. */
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
  /** What the family pays per month after the allowance and the tax credit. */
  monthlyEstimation: number;
  /** What the pro earns per hour. */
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
