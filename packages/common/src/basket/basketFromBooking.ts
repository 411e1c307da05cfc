import type { Booking } from '../bookings/types';
import type { Universe } from '../catalogue/types';
import type { BasketState } from './basketState';
import {
  extractAddressFromBooking,
  extractAppointmentFromBooking,
  extractBasketContentFromBooking,
  extractCleaningPrestationAndOptionsFromBooking,
  extractGiftCardFromBooking,
  extractPromotionFromBooking,
} from './extractFromBooking';

/** The basket fields that all universes share. Choices of pros are left out: the customer makes them again. */
const commonCreateBasketFromBooking = (booking: Booking) => {
  const appointment = extractAppointmentFromBooking(booking);
  return {
    appointment,
    appointmentDate: appointment.primary,
    address: extractAddressFromBooking(booking),
    promotion: extractPromotionFromBooking(booking),
    giftCard: extractGiftCardFromBooking(booking),
    comments: booking.comments ?? '',
    duration: booking.duration ?? null,
    proGender: booking.pro_gender ?? null,
    weekly_recurrence: booking.weekly_recurrence ?? null,
    isBookingForSelf: booking.booking_for_self ?? true,
    zone: booking.zone,
    hasPets: booking.has_pets,
  } satisfies Partial<BasketState>;
};

/** `universe` is the catalogue at the time of the booking. */
export const createBasketFromBooking = (booking: Booking, universe: Universe) => ({
  basketContent: extractBasketContentFromBooking(booking, universe),
  ...commonCreateBasketFromBooking(booking),
});

export const createCleaningBasketFromBooking = (booking: Booking) => ({
  ...extractCleaningPrestationAndOptionsFromBooking(booking),
  ...commonCreateBasketFromBooking(booking),
});
