import { DEFAULT_CHILDCARE_BASKET_PRICES } from './defaultPrices';
import { calculatePromoAndGiftValues } from './reductions';
import { roundAmounts } from './roundAmounts';
import { getDailyAppointmentSurchargeReason, HOURLY_SURCHARGE } from './surcharges';
import { getPriceAfterTax } from './taxCredit';
import type { ChildcarePrices, HourlyAppointment } from './types';

/** The price of one appointment. Childcare has no surcharge for early or late hours, and accepts no gift cards. */
export const computeSpotChildcarePrices = (
  hourlyPrice: number,
  { universe, primaryAppointment, duration, promotion, tipAmount }: HourlyAppointment,
): ChildcarePrices => {
  const hours = (duration ?? 0) / 60;
  const appointmentSurchargeReason = getDailyAppointmentSurchargeReason(
    primaryAppointment,
    universe.holidays,
  );
  const hourlyPriceSurcharge = appointmentSurchargeReason && HOURLY_SURCHARGE;
  const totalHourlyPrice = hourlyPrice + (hourlyPriceSurcharge ?? 0);
  const priceBeforeReduction = totalHourlyPrice * hours;
  const { promoValue } = calculatePromoAndGiftValues({
    priceBeforeReduction,
    promotion,
    durationInHours: hours,
  });

  return roundAmounts({
    ...DEFAULT_CHILDCARE_BASKET_PRICES,
    hourlyPrice,
    hourlyPriceSurcharge,
    totalHourlyPrice,
    totalHourlyPriceAfterTax: getPriceAfterTax(totalHourlyPrice),
    appointmentSurcharge: (hourlyPriceSurcharge ?? 0) * hours,
    appointmentSurchargeReason,
    totalPrice: Math.max(priceBeforeReduction - promoValue, 0),
    promoValue,
    giftValue: 0,
    tipAmount: tipAmount ?? 0,
  });
};
