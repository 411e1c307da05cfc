import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { useState } from 'react';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { refetchInBackground } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { getBookingToModify } from '@/data/store/slices/basket/selectors/bookings';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import type { SessionChoice } from '@/features/cancellation/shared/modificationCallbacks';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import {
  getFirstCleaningStep,
  getModificationButtonDisabledReason,
  isModificationButtonVisible,
  isRecurringCleaningOrder,
} from './modificationRules';
import { resetBasketBeforeModification } from './resetBasketBeforeModification';

type ModificationOptions = { booking?: Booking; universe?: Universe };

/** Starts to modify a cleaning. For a regular one, a dialog first asks which sessions to modify. */
export const useModification = ({ booking, universe }: ModificationOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const dialog = useModalObject();
  const track = useTrackBooking(booking);
  const { isLoading, errors } = useAppSelector(getBookingToModify);
  // The errors in the store may be about another booking.
  const [hasFailed, setHasFailed] = useState(false);

  /** Loads the cleaning, or one session of it, into the basket and then opens the first step. */
  const modifyCleaningBooking = async (choice: SessionChoice = {}) => {
    if (!booking || !universe) return;
    const { recurrenceOrderPublicId, shouldUpdateAllOccurrences = true } = isRecurringCleaningOrder(booking)
      ? choice
      : {};
    setHasFailed(false);
    dispatch(resetBasketBeforeModification('cleaning'));
    const outcome = await dispatch(
      actions.basket.initializeModification({
        booking,
        universe,
        recurrenceOrderPublicId,
        shouldUpdateAllOccurrences,
      }),
    );
    if (outcome === 'failed') {
      setHasFailed(true);
      // The session may no longer exist.
      refetchInBackground();
    }
    if (outcome !== 'ready') return;
    dialog.close();
    navigation.navigate(getFirstCleaningStep(booking, shouldUpdateAllOccurrences));
  };

  return {
    hasNewModificationMode: isCleaningReference(booking?.universe),
    modificationButtonDisabledReason: getModificationButtonDisabledReason(booking),
    isModificationButtonVisible: isModificationButtonVisible(booking),
    isBookingToModifyLoading: isLoading,
    modificationErrors: hasFailed ? errors : null,
    isModifyCleaningOrdersModalVisible: dialog.isOpen,
    closeModifyCleaningOrdersModal: () => {
      // Abandons the modification that is still loading, so that its first step does not open.
      if (isLoading) dispatch(actions.basket.reset('cleaning'));
      setHasFailed(false);
      dialog.close();
    },
    onCleaningModificationButtonPress: () => {
      if (!booking || !isRecurringCleaningOrder(booking)) return void modifyCleaningBooking();
      dispatch(resetBasketBeforeModification('cleaning'));
      dialog.open();
      track('ModifySessionsButtonClick');
    },
    modifyCleaningBooking,
  };
};
