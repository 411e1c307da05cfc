/*
 * Joins the confirmation dialog and the request that changes the booking into one object for the
 * screen. Opening the dialog sends nothing: the request starts in submitModification.
 */
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getPreviousBookingAppointment } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useModificationRequest } from '../../shared/modification/useModificationRequest';

/** Asks for a confirmation, and then changes the time of an existing booking. */
export const useBookingModification = () => {
  // In other modes the button isn't disabled here, even if the time is unchanged.
  const isModifyingAppointment = useAppSelector(getBasketMode) === 'modifyAppointment';
  const { primary } = useAppSelector(getAppointment);
  // Undefined without a previous booking, and isModificationDisabled is then false. The times are
  // compared to the minute, so a difference in seconds doesn't count as a change.
  const previousPrimary = useAppSelector(getPreviousBookingAppointment)?.primary;
  const { isOpen, open, close } = useModalObject();
  const { isSending, error, send } = useModificationRequest();

  return {
    isModificationLoading: isSending,
    /** True if the chosen time is the current one. */
    isModificationDisabled:
      isModifyingAppointment && Boolean(previousPrimary && primary?.isSame(previousPrimary, 'minute')),
    modificationError: error,
    isModifyAppointmentModalVisible: isOpen,
    openModifyAppointmentModal: open,
    closeModifyAppointmentModal: close,
    // The dialog closes without waiting for the request, whose progress and error reach the screen
    // through isModificationLoading and modificationError.
    submitModification: () => {
      close();
      send();
    },
  };
};
