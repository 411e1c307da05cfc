import {
  extractAppointmentFromBooking,
  extractBasketContentFromBooking,
  extractGiftCardFromBooking,
  extractPromotionFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { computeChildcarePrices } from '@tolvik/common/pricing/computeChildcarePrices';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import type { ReactNode } from 'react';

export type PricedChildcareProps = { booking: Booking; prices: ChildcarePrices; children?: ReactNode };

/** The total comes from the server: for a month of regular childcare, else for the appointment. */
export const priceChildcareBooking = (booking: Booking, universe: Universe): ChildcarePrices => {
  const prices = computeChildcarePrices({
    universe,
    primaryAppointment: extractAppointmentFromBooking(booking).primary,
    basketContent: extractBasketContentFromBooking(booking, universe),
    zone: booking.zone,
    duration: booking.duration,
    promotion: extractPromotionFromBooking(booking),
    giftCard: extractGiftCardFromBooking(booking),
    youngestChildAge: booking.youngest_child_age,
    schedules: booking.schedules ?? [],
    includeHolidays: booking.include_holidays,
    allowanceAmount: booking.caf_allowance,
    tipAmount: booking.tip_amount,
  });
  const total = isRecurringChildcare(booking) ? booking.monthly_user_price : booking.total_price;
  return { ...prices, totalPrice: total ?? prices.totalPrice };
};
