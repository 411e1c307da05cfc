import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { translate } from '@tolvik/common/texts/translate';
import { useModifyBooking } from '@/data/queries/modification';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow, resetOrderModificationFormAction } from '@/navigation/resets';
import { PAGE_TRANSITION_ANIMATION_MS, useToast } from '@/ui/toasts/useToast';

const t = translate('screens.recap.modification.toast.content');

/** Sends the customer's changes of a booking, then opens it. For an order, the messages open: the pro answers there. */
export const useBookingModification = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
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
      if (!navigation.isFocused()) return;
      navigation.dispatch(
        isOrder(booking) ? resetOrderModificationFormAction(booking) : resetNavigationToBookingShow(booking),
      );
      dispatch(actions.basket.reset());
    },
  );
  return {
    submitModification: modifyBooking,
    isModificationLoading: isModifyingBooking,
    error: modifyBookingError,
  };
};
