import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';
import { closeScreens } from '@/navigation/mainStack';
import { isBookingFunnelScreen } from '@/navigation/screens';

export const resetBasketBeforeModification =
  (...options: Parameters<typeof actions.basket.reset>): Thunk<void, RootState> =>
  (dispatch) => {
    dispatch(actions.basket.reset(...options));
    // A push notification may have opened this booking above screens that show the previous basket.
    closeScreens((name) => isBookingFunnelScreen(name) || name === 'ChildcareRecurrentSummary');
  };
