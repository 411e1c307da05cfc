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

/** Members pay by their own prices. The marketplace tells the total of everybody else. */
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
    // Nobody can book for less without agreeing to it.
    minPriceSurchargeAccepted: true,
    tipAmount: booking.tip_amount,
    promotion: extractPromotionFromBooking(booking),
    giftCard: extractGiftCardFromBooking(booking),
  });
  return { ...prices, totalPrice: booking.total_price ?? prices.totalPrice };
};
