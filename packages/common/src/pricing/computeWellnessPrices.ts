import type { BasketContent } from '../catalogue/types';
import { addPrices, basketContentPrices } from './categoryPrices';
import { calculatePromoAndGiftValues } from './reductions';
import { roundAmounts } from './roundAmounts';
import {
  getAppointmentSurchargeReason,
  MEMBERSHIP_PRESTATIONS_BASED_SURCHARGE,
  PRESTATIONS_BASED_SURCHARGE,
} from './surcharges';
import type { ComboPrice, PricedAppointment, WellnessPrices, ZoneNumber } from './types';

export type WellnessBasket = PricedAppointment & {
  basketContent: BasketContent;
  zone: ZoneNumber;
  comboPrices?: ComboPrice[] | null;
  membershipComboPrices?: ComboPrice[] | null;
  /** The customer agrees to pay the minimum price of the universe for a cheaper basket. */
  minPriceSurchargeAccepted?: boolean;
};

/** The amounts that differ between members and other customers. */
type Tariff = {
  prestationsPrice: number;
  prestationsPriceWithCombos: number;
  appointmentSurcharge: number;
  minimumPrice?: number;
};

const priceWithTariff = (
  { prestationsPrice, prestationsPriceWithCombos, minimumPrice = 0, ...tariff }: Tariff,
  { minPriceSurchargeAccepted, promotion, giftCard }: WellnessBasket,
) => {
  const isEmpty = prestationsPriceWithCombos <= 0;
  const appointmentSurcharge = isEmpty ? 0 : tariff.appointmentSurcharge;
  const surchargedPrice = prestationsPriceWithCombos + appointmentSurcharge;
  const minPriceSurcharge =
    isEmpty || !minPriceSurchargeAccepted ? 0 : Math.max(minimumPrice - surchargedPrice, 0);
  const priceBeforeReduction = surchargedPrice + minPriceSurcharge;
  const { promoValue, giftValue } = calculatePromoAndGiftValues({
    priceBeforeReduction,
    promotion,
    giftCard,
  });
  return {
    priceBeforeReduction,
    amounts: {
      totalPrice: Math.max(priceBeforeReduction - promoValue - giftValue, 0),
      minPriceSurcharge,
      appointmentSurcharge,
      promoValue,
      giftValue,
      comboPriceReduction: prestationsPrice - prestationsPriceWithCombos,
    },
  };
};

/** Massage, beauty, haircut and sports coaching have a price for each prestation. */
export const computeWellnessPrices = (basket: WellnessBasket): WellnessPrices => {
  const { universe, zone, basketContent, comboPrices, membershipComboPrices } = basket;
  const basketContentWithPrices = basketContent.map((basketCategory) =>
    basketContentPrices({ basketCategory, universe, zone, comboPrices, membershipComboPrices }),
  );
  const prices = addPrices(basketContentWithPrices.map(({ price }) => price));
  const appointmentSurchargeReason = getAppointmentSurchargeReason(
    basket.primaryAppointment,
    universe.holidays,
  );

  const standard = priceWithTariff(
    {
      prestationsPrice: prices.standard,
      prestationsPriceWithCombos: prices.reduced,
      appointmentSurcharge: appointmentSurchargeReason ? PRESTATIONS_BASED_SURCHARGE : 0,
      minimumPrice: universe.minimum_price,
    },
    basket,
  );
  const member = priceWithTariff(
    {
      prestationsPrice: prices.membership,
      prestationsPriceWithCombos: prices.membershipReduced,
      appointmentSurcharge: appointmentSurchargeReason ? MEMBERSHIP_PRESTATIONS_BASED_SURCHARGE : 0,
      minimumPrice: universe.membership_minimum_price,
    },
    basket,
  );

  return {
    kind: 'wellness',
    ...roundAmounts({ ...standard.amounts, tipAmount: basket.tipAmount ?? 0 }),
    appointmentSurchargeReason,
    basketContentWithPrices,
    membership: roundAmounts({
      ...member.amounts,
      reduction: standard.priceBeforeReduction - member.priceBeforeReduction,
    }),
  };
};
