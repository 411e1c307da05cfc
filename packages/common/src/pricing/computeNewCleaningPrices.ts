import type { CleaningPrestation, PrestationOption } from '../catalogue/types';
import { computeCleaningAmounts, getCleaningHours } from './cleaningAmounts';
import { roundAmounts } from './roundAmounts';
import type { CleaningPrices, HourlyAppointment } from './types';

export type CleaningToPrice = HourlyAppointment & {
  cleaningPrestation: CleaningPrestation;
  cleaningPrestationOptions?: PrestationOption[] | null;
};

/** The server sends a price after tax only for the prestation. The same ratio applies to options and surcharges. */
const createAfterTax = (price: number, priceAfterTax: number) => {
  const ratio = price === 0 ? 1 : priceAfterTax / price;
  return (amount: number) => amount * ratio;
};

/** Uses the prices that the server sends with the chosen cleaning prestation. */
export const computeNewCleaningPrices = ({
  cleaningPrestation: { pricing },
  cleaningPrestationOptions,
  ...appointment
}: CleaningToPrice): CleaningPrices => {
  const options = cleaningPrestationOptions ?? [];
  const hourlyPrice = options.reduce((sum, option) => sum + option.pricing.user_price, pricing.user_price);
  const memberHourlyPrice = options.reduce(
    (sum, option) => sum + option.pricing.member_price,
    pricing.member_price,
  );
  const hourlyPriceReduction = hourlyPrice - memberHourlyPrice;

  return {
    kind: 'cleaning',
    ...computeCleaningAmounts(
      hourlyPrice,
      createAfterTax(pricing.user_price, pricing.user_price_after_tax),
      appointment,
    ),
    membership: {
      ...computeCleaningAmounts(
        memberHourlyPrice,
        createAfterTax(pricing.member_price, pricing.member_price_after_tax),
        appointment,
      ),
      ...roundAmounts({
        hourlyPriceReduction,
        reduction: hourlyPriceReduction * getCleaningHours(appointment.duration),
      }),
    },
  };
};
