import {
  extractAppointmentFromBooking,
  extractBasketContentFromBooking,
  extractGiftCardFromBooking,
  extractPromotionFromBooking,
} from '../basket/extractFromBooking';
import type { Universe } from '../catalogue/types';
import { computeWellnessPrices, type WellnessBasket } from '../pricing/computeWellnessPrices';
import type { WellnessPrices } from '../pricing/types';
import type { Booking } from './types';

type ComboPrices = Pick<WellnessBasket, 'comboPrices' | 'membershipComboPrices'>;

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
