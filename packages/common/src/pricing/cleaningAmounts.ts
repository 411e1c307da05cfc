import { calculatePromoAndGiftValues } from './reductions';
import { roundAmounts } from './roundAmounts';
import { getAppointmentSurchargeReason, HOURLY_SURCHARGE } from './surcharges';
import type { CleaningAmounts, HourlyAppointment } from './types';

const DEFAULT_CLEANING_HOURS = 2;

export const getCleaningHours = (duration: HourlyAppointment['duration']) =>
  duration ? duration / 60 : DEFAULT_CLEANING_HOURS;

/**
 * Computes all amounts of a cleaning from its hourly price.
 * Until the duration is chosen, the amounts to show are those of one hour.
 */
export const computeCleaningAmounts = (
  hourlyPrice: number,
  afterTax: (price: number) => number,
  { universe, duration, primaryAppointment, promotion, giftCard, tipAmount }: HourlyAppointment,
): CleaningAmounts => {
  const hours = getCleaningHours(duration);
  const appointmentSurchargeReason = getAppointmentSurchargeReason(primaryAppointment, universe.holidays);
  const hourlyPriceSurcharge = appointmentSurchargeReason && hourlyPrice > 0 ? HOURLY_SURCHARGE : 0;
  const appointmentSurcharge = hourlyPriceSurcharge * hours;

  const priceBeforeReduction = hourlyPrice * hours + appointmentSurcharge;
  const { promoValue, giftValue } = calculatePromoAndGiftValues({
    priceBeforeReduction,
    promotion,
    giftCard,
    durationInHours: hours,
  });
  const totalPrice = Math.max(priceBeforeReduction - promoValue - giftValue, 0);

  const hourlyPromotion = promotion?.calculation_type === 'per_hour' ? promotion.amount : 0;
  const totalHourlyPrice = Math.max(hourlyPrice + hourlyPriceSurcharge - hourlyPromotion, 0);
  const totalHourlyPriceAfterTax = giftValue > 0 ? totalHourlyPrice : afterTax(totalHourlyPrice);

  const totalPriceToShow = duration ? totalPrice : totalHourlyPrice;
  const totalPriceAfterTax = duration ? afterTax(totalPrice) : totalHourlyPriceAfterTax;

  return roundAmounts({
    hourlyPrice,
    hourlyPriceSurcharge: hourlyPriceSurcharge || undefined,
    appointmentSurcharge,
    appointmentSurchargeReason,
    totalHourlyPrice,
    totalHourlyPriceAfterTax,
    totalPrice,
    totalPriceToShow,
    totalPriceAfterTax,
    taxAmount: totalPriceToShow - totalPriceAfterTax,
    minPriceSurcharge: 0,
    promoValue,
    giftValue,
    tipAmount: tipAmount ?? 0,
  });
};
