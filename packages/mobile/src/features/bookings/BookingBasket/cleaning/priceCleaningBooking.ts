import {
  extractAppointmentFromBooking,
  extractCleaningPrestationAndOptionsFromBooking,
  extractGiftCardFromBooking,
  extractPromotionFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { computeNewCleaningPrices } from '@tolvik/common/pricing/computeNewCleaningPrices';

/** Returns undefined if the booking has no cleaning prestation. */
export const priceCleaningBooking = (booking: Booking, universe: Universe) => {
  const { cleaningPrestation, cleaningPrestationOptions } =
    extractCleaningPrestationAndOptionsFromBooking(booking);
  if (!cleaningPrestation) return undefined;
  const prices = computeNewCleaningPrices({
    cleaningPrestation,
    cleaningPrestationOptions,
    duration: booking.duration,
    giftCard: extractGiftCardFromBooking(booking),
    primaryAppointment: extractAppointmentFromBooking(booking).primary,
    promotion: extractPromotionFromBooking(booking),
    tipAmount: booking.tip_amount,
    universe,
  });
  return { cleaningPrestation, cleaningPrestationOptions, prices };
};

export type PricedCleaningBooking = NonNullable<ReturnType<typeof priceCleaningBooking>>;
