import { useStore } from 'react-redux';
import { usePromotionCheck } from '@/data/queries/promotions';
import { areTimeSlotsOutdated } from '@/data/store/slices/basket/selectors/appointment';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { needsNewValidation } from '@/data/store/slices/basket/selectors/validation';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { type RootState, useAppSelector } from '@/data/store/store';
import { sameSessionModalTracking } from '@/integrations/tracking/events/funnel';
import { useModalObject } from '@/ui/modals/useModalObject';
import { usePotentialCreation } from './usePotentialCreation';

type Booking = { pay: () => void; currentScreen: 'Recap' | 'Payment' | 'ChildcareAllowance' };

/**
 * Handles a press on "Book". If the customer seems to have the same session already, asks for confirmation before
 * paying. Validates the basket again first if the last validation is out of date or got no response, or if the response to
 * an earlier try was lost, because the booking may exist.
 */
export const useBook = ({ pay, currentScreen }: Booking) => {
  const store = useStore<RootState>();
  const { potentialValidation, potentialCreation, universe } = useAppSelector(({ basket }) => basket);
  const mode = useAppSelector(getBasketMode);
  const user = useAppSelector(getCurrentUser);
  const sameSessionModal = useModalObject();
  // The customer has returned after a long time, and the new time slots have not arrived yet.
  const isOutdated = useAppSelector(areTimeSlotsOutdated);
  const isResponseLost = potentialCreation.isResponseLost || potentialValidation.isResponseLost;
  const { warnings, fetchedAt } = potentialValidation;
  const context = { universeReference: universe, userPublicId: user?.public_id, mode, currentScreen };

  const payUnlessWarned = () => {
    if (warnings.length === 0) return pay();
    sameSessionModalTracking({ ...context, eventType: 'DuplicateAlertSee' });
    sameSessionModal.open();
  };
  const { startValidation, repeatValidation, isValidating, validationErrors } =
    usePotentialCreation(payUnlessWarned);
  // Wait for a running check of a promo code, so that the code applies to this booking.
  const { isLoading: isCheckingCode } = usePromotionCheck();

  return {
    book: () => {
      if (isResponseLost) startValidation();
      else if (needsNewValidation(store.getState())) repeatValidation();
      else payUnlessWarned();
    },
    // A basket that was valid can be validated again after a rejection.
    canBook: fetchedAt !== null || isResponseLost || isOutdated,
    isValidating: isValidating || isCheckingCode,
    validationErrors,
    /** Props of `SameSessionModal`. */
    sameSessionModal: {
      ...context,
      isOpen: sameSessionModal.isOpen,
      onClose: sameSessionModal.close,
      onPrimaryPress: pay,
      warnings,
    },
  };
};
