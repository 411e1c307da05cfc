import { createSelector } from '@reduxjs/toolkit';
import { isModificationMode } from '@tolvik/common/basket/basketModes';
import { hasMembership } from '@/data/session/membership';
import { getCurrentUser } from '../../users/selectors';
import { getPreviousBooking } from './bookings';
import { getBasketMode, getIsMembershipRequested } from './fields';

/** Whether the basket is priced and requested at member prices. What was booked stays as it was booked. */
export const hasOrWantsMembership = createSelector(
  [getCurrentUser, getIsMembershipRequested, getPreviousBooking, getBasketMode],
  (user, isMembershipRequested, booking, mode) =>
    isModificationMode(mode) && booking.public_id !== undefined
      ? Boolean(booking.has_membership)
      : hasMembership(user) || Boolean(isMembershipRequested),
);
