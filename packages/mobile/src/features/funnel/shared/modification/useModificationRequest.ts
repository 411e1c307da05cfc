import type { ModificationMode } from '@tolvik/common/basket/basketModes';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { NOOP } from '@/data/config/noop';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { PAGE_TRANSITION_ANIMATION_MS } from '@/ui/toasts/toastTimes';
import { useToast } from '@/ui/toasts/useToast';
import { changeBooking } from './changeBooking';

const t = translate('alerts');

type ModificationRequest = {
  /** The mode that this screen handles. In any other mode, `send` does nothing. */
  mode: ModificationMode;
  onChanged?: (booking: Booking) => void;
};

/** Sends the changes that the customer has made to an existing booking. */
export const useModificationRequest = ({ mode, onChanged = NOOP }: ModificationRequest) => {
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const isActive = useAppSelector((state) => getBasketMode(state) === mode);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { potentialUpdate, orderChangeRequest } = useAppSelector(({ basket }) => basket);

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
