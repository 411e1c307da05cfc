import { translate } from '@tolvik/common/texts/translate';
import type { Thunk } from '@/data/store/conventions/actions';
import { isBookingBeingModified } from '@/data/store/slices/basket/selectors/bookings';
import type { RootState } from '@/data/store/store';
import { getMainStack } from '@/navigation/getMainStack';
import { removeSteps } from '@/navigation/removeSteps';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';
import type { AddToast } from '@/ui/toasts/useToast';

const t = translate('alerts');

/**
 * While a new booking was being sent, a push may have opened another one that the customer has begun to modify. They go on
 * with that, and a toast says that the new booking was sent. Returns false if nothing is being modified.
 */
export const continueModification =
  (addToast: AddToast): Thunk<boolean, RootState> =>
  (_, getState) => {
    if (!isBookingBeingModified(getState())) return false;
    const modified = getMainStack()?.routes.findLastIndex(({ name }) => name === SCREENS.BOOKING_SHOW) ?? 0;
    removeSteps((name, index) => index < modified && isBookingFunnelScreen(name));
    addToast({ type: 'success', content: t('.booking_sent') });
    return true;
  };
