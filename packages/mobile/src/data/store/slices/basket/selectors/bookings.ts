import { createSelector } from '@reduxjs/toolkit';
import { extractAppointmentFromBooking } from '@tolvik/common/basket/extractFromBooking';
import type { WithBasket } from '../reducer';
import { getBasketMode } from './fields';

export const getBookingToModify = ({ basket }: WithBasket) => basket.bookingToModify;

/** False for a new booking. Also true while the booking to modify is being fetched. */
export const isBookingBeingModified = (state: WithBasket) =>
  getBasketMode(state) !== 'creation' || Boolean(getBookingToModify(state).isLoading);

/** The original booking during a modification. Empty for a new booking. */
export const getPreviousBooking = ({ basket }: WithBasket) => basket.bookingToModify.current;

export const getPreviousBookingOrNull = createSelector(getPreviousBooking, (booking) =>
  booking.type === undefined ? null : booking,
);

export const getPreviousBookingAppointment = createSelector(getPreviousBookingOrNull, (booking) =>
  booking?.appointment ? extractAppointmentFromBooking(booking) : null,
);
