import { usePromotionCheck } from '@/data/queries/promotions';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { sameSessionModalTracking } from '@/integrations/tracking/events/funnel';
import { useModalObject } from '@/ui/modals/useModalObject';
import { usePotentialCreation } from './usePotentialCreation';

type Booking = { pay: () => void; currentScreen: 'Recap' | 'Payment' | 'ChildcareAllowance' };

/**
 * The press on "Book": it pays, unless the customer seems to have that session already. When the answer to an earlier
 * try got lost, they may have it indeed, and the marketplace is asked again.
 */
export const useBook = ({ pay, currentScreen }: Booking) => {
  const { potentialValidation, potentialCreation, universe } = useAppSelector(({ basket }) => basket);
  const mode = useAppSelector(getBasketMode);
  const user = useAppSelector(getCurrentUser);
  const question = useModalObject();
  const { warnings } = potentialValidation;
  const context = { universeReference: universe, userPublicId: user?.public_id, mode, currentScreen };

  const payUnlessWarned = () => {
    if (warnings.length === 0) return pay();
    sameSessionModalTracking({ ...context, eventType: 'DuplicateAlertSee' });
    question.open();
  };
  const { startValidation, isValidating, validationErrors } = usePotentialCreation(payUnlessWarned);
  // Whoever has just entered a code means to book with it.
  const { isLoading: isCheckingCode } = usePromotionCheck();

  return {
    book: potentialCreation.isAnswerLost ? startValidation : payUnlessWarned,
    canBook: potentialValidation.success || potentialCreation.isAnswerLost,
    isValidating: isValidating || isCheckingCode,
    validationErrors,
    /** Given to `SameSessionModal`. */
    sameSessionModal: {
      ...context,
      isOpen: question.isOpen,
      onClose: question.close,
      onPrimaryPress: pay,
      warnings,
    },
  };
};
