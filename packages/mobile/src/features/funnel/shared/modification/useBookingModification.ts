import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useModifyBooking } from '@/data/queries/modification';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { closeSheetsAndReset, getMainStack } from '@/navigation/mainStack';
import { resetNavigationToBookingShow, resetOrderModificationFormAction } from '@/navigation/resets';
import { isBookingFunnelScreen } from '@/navigation/screens';
import { PAGE_TRANSITION_ANIMATION_MS, useToast } from '@/ui/toasts/useToast';

const t = translate('screens.recap.modification.toast.content');

/** Does nothing if the customer has left the steps of this change, or has started another booking. */
const openChangedBooking =
  (booking: Booking): Thunk<void, RootState> =>
  (dispatch, getState) => {
    const hasOpenStep = getMainStack()?.routes.some(
      // The pages of the tax credit also open from a booking.
      ({ name }) => isBookingFunnelScreen(name) && name !== 'InstantTaxCreditWebview',
    );
    if (!hasOpenStep || getPreviousBookingOrNull(getState()) !== booking) return;
    closeSheetsAndReset(
      isOrder(booking) ? resetOrderModificationFormAction(booking) : resetNavigationToBookingShow(booking),
    );
    dispatch(actions.basket.reset());
  };

/** Sends the customer's changes of a booking, then opens it. For an order, the messages open: the pro answers there. */
export const useBookingModification = () => {
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { modifyBooking, isModifyingBooking, modifyBookingError } = useModifyBooking(
    previousBooking,
    (booking) => {
      addToast({
        type: 'success',
        content: t(`.${booking.type}`, { proName: getProName(booking) }),
        delay: PAGE_TRANSITION_ANIMATION_MS,
      });
      dispatch(openChangedBooking(booking));
    },
  );
  return {
    submitModification: modifyBooking,
    isModificationLoading: isModifyingBooking,
    error: modifyBookingError,
  };
};
