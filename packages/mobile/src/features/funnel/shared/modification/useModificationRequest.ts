import type { ModificationMode } from '@tolvik/common/basket/basketModes';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { NOOP } from '@/data/config/noop';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { changeBooking } from './changeBooking';

type ModificationRequest = {
  /** The mode that this screen handles. In any other mode, `send` does nothing. */
  mode: ModificationMode;
  onChanged?: (booking: Booking) => void;
};

/** Sends the changes that the customer has made to an existing booking. */
export const useModificationRequest = ({ mode, onChanged = NOOP }: ModificationRequest) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => getBasketMode(state) === mode);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { potentialUpdate, orderChangeRequest } = useAppSelector(({ basket }) => basket);

  const clearOldErrors = useEffectEvent(() => {
    if (isActive) dispatch(actions.basket.clearModificationErrors());
  });
  useEffect(() => clearOldErrors(), []);

  return {
    isSending: potentialUpdate.onGoing || orderChangeRequest.onGoing,
    errors: isActive ? getAlertLines([potentialUpdate.errors, orderChangeRequest.errors]) : [],
    send: () => {
      if (isActive && previousBooking) dispatch(changeBooking(previousBooking, onChanged));
    },
  };
};
