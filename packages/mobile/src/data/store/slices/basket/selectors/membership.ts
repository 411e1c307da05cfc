import { createSelector } from '@reduxjs/toolkit';
import { isModificationMode } from '@tolvik/common/basket/basketModes';
import { hasMembership } from '@/data/session/membership';
import { getCurrentUser } from '../../users/selectors';
import { getPreviousBookingOrNull } from './bookings';
import { getBasketMode, getIsMembershipRequested } from './fields';

/** Whether member prices apply. During a modification, they apply if they did for the original booking. */
export const hasOrWantsMembership = createSelector(
  [getCurrentUser, getIsMembershipRequested, getPreviousBookingOrNull, getBasketMode],
  (user, isMembershipRequested, booking, mode) =>
    isModificationMode(mode) && booking
      ? Boolean(booking.has_membership)
      : hasMembership(user) || Boolean(isMembershipRequested),
);
