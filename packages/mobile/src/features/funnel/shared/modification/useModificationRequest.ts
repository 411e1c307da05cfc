import type { ModificationMode } from '@tolvik/common/basket/basketModes';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { PAGE_TRANSITION_ANIMATION_MS } from '@/ui/toasts/toastTimes';
import { useToast } from '@/ui/toasts/useToast';
import { changeBooking } from './changeBooking';

const t = translate('alerts');

/** If the response to an earlier attempt was lost, the pro may have accepted the change request by now. */
const isWaitingForPro = (changed: Booking) => isOrder(changed) && changed.pending_change_request !== false;

/**
 * Sends the changes that the customer has made to an existing booking. A toast then says whether the pro still has to
 * agree. `send` does nothing if the basket is in another mode than `mode`, for example for a new booking.
 */
export const useModificationRequest = (mode: ModificationMode) => {
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const isActive = useAppSelector((state) => getBasketMode(state) === mode);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { potentialUpdate, orderChangeRequest } = useAppSelector(({ basket }) => basket);

  useSeenError(isActive ? (potentialUpdate.errors ?? orderChangeRequest.errors) : undefined);

  const onChanged = (changed: Booking) => {
    const sent = isWaitingForPro(changed) ? 'order' : 'potential';
    addToast({
      type: 'success',
      content: t(`screens.recap.modification.toast.content.${sent}`, {
        proName: getProName(previousBooking),
      }),
      delay: PAGE_TRANSITION_ANIMATION_MS,
    });
  };
  const onOutdated = () =>
    addToast({
      type: 'info',
      title: t('.booking_changed'),
      content: t('.modification_not_sent'),
      delay: PAGE_TRANSITION_ANIMATION_MS,
    });

  const clearOldErrors = useEffectEvent(() => {
    if (isActive) dispatch(actions.basket.clearModificationErrors());
  });
  useEffect(() => clearOldErrors(), []);

  return {
    isSending: potentialUpdate.onGoing || orderChangeRequest.onGoing,
    errors: isActive ? getAlertLines([potentialUpdate.errors, orderChangeRequest.errors]) : [],
    send: () => {
      if (isActive && previousBooking) dispatch(changeBooking(previousBooking, { onChanged, onOutdated }));
    },
  };
};
