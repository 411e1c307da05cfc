import type { ModificationMode } from '@tolvik/common/bookings/basketModes';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { NOOP } from '@/data/config/noop';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { bookingUpdated } from '@/integrations/messenger/messengerEvents';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { openChangedBooking } from './openChangedBooking';

type ModificationRequest = {
  /** What the customer changes on this screen. In any other mode it has nothing to send. */
  mode: ModificationMode;
  /** Called while the basket still knows the booking as it was. */
  onChanged?: (booking: Booking) => void;
};

/** Sends the changed basket for the booking that it was made from, and opens that booking once the change is there. */
export const useModificationRequest = ({ mode, onChanged = NOOP }: ModificationRequest) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => getBasketMode(state) === mode);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { potentialUpdate, orderChangeRequest } = useAppSelector(({ basket }) => basket);
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const config = useAppSelector(getCurrentConfig);

  const clearOldErrors = useEffectEvent(() => {
    if (isActive) dispatch(actions.basket.clearModificationErrors());
  });
  useEffect(() => clearOldErrors(), []);

  const changedBooking = isActive ? (potentialUpdate.result ?? orderChangeRequest.result) : null;
  const finish = useEffectEvent((booking: Booking) => {
    onChanged(booking);
    dispatch(openChangedBooking(booking));
  });
  useEffect(() => {
    if (changedBooking) finish(changedBooking);
  }, [changedBooking]);

  return {
    isSending: potentialUpdate.onGoing || orderChangeRequest.onGoing,
    errors: isActive ? getAlertLines([potentialUpdate.errors, orderChangeRequest.errors]) : [],
    send: () => {
      if (!isActive || !previousBooking) return;
      const request = { hasMembership, config, trackingCallback: bookingUpdated };
      if (isOrder(previousBooking)) dispatch(actions.basket.createOrderChangeRequest(request));
      else dispatch(actions.basket.updatePotential(request));
    },
  };
};
