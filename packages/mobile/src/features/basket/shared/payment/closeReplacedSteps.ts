import type { Thunk } from '@/data/store/conventions/actions';
import { isBookingBeingModified } from '@/data/store/slices/basket/selectors/bookings';
import type { RootState } from '@/data/store/store';
import { getMainStack } from '@/navigation/getMainStack';
import { removeSteps } from '@/navigation/removeSteps';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';

/**
 * While a new booking was being sent, a push may have opened another one that the customer has begun to modify. Its basket
 * has replaced that of the new booking, whose steps would now be empty: closes them. Returns false if nothing is being
 * modified.
 */
export const closeReplacedSteps = (): Thunk<boolean, RootState> => (_, getState) => {
  if (!isBookingBeingModified(getState())) return false;
  // Not there if the customer has given up the modification.
  const modified = getMainStack()?.routes.findLastIndex(({ name }) => name === SCREENS.BOOKING_SHOW) ?? -1;
  removeSteps((name, index) => isBookingFunnelScreen(name) && (modified < 0 || index < modified));
  return true;
};
