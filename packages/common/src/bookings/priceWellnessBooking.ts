import {
  extractAppointmentFromBooking,
  extractBasketContentFromBooking,
  extractGiftCardFromBooking,
  extractPromotionFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import type { ComboPrice, WellnessPrices } from '@tolvik/common/pricing/types';

export type ComboPrices = { comboPrices: ComboPrice[]; membershipComboPrices: ComboPrice[] };

/** The total without the club comes from the server. The member price is computed here. */
export const priceWellnessBooking = (
  booking: Booking,
  universe: Universe,
  comboPrices: ComboPrices,
): WellnessPrices => {
  const prices = computeWellnessPrices({
    ...comboPrices,
    universe,
    zone: booking.zone,
    primaryAppointment: extractAppointmentFromBooking(booking).primary,
    basketContent: extractBasketContentFromBooking(booking, universe),
    // The customer had to accept this surcharge in order to book.
    minPriceSurchargeAccepted: true,
    tipAmount: booking.tip_amount,
    promotion: extractPromotionFromBooking(booking),
    giftCard: extractGiftCardFromBooking(booking),
  });
  return { ...prices, totalPrice: booking.total_price ?? prices.totalPrice };
};
