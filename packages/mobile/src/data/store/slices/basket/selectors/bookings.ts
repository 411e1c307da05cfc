import { createSelector } from '@reduxjs/toolkit';
import { extractAppointmentFromBooking } from '@tolvik/common/basket/extractFromBooking';
import type { WithBasket } from '../reducer';

export const getBookingToModify = ({ basket }: WithBasket) => basket.bookingToModify;

/** The original booking during a modification. Null for a new booking. */
export const getPreviousBookingOrNull = ({ basket }: WithBasket) => basket.bookingToModify.current;

export const getPreviousBookingAppointment = createSelector(getPreviousBookingOrNull, (booking) =>
  booking?.appointment ? extractAppointmentFromBooking(booking) : null,
);
