import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { usePromotionCheck } from '@/data/queries/promotions';
import { actions } from '@/data/store/actions';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { usePayment } from '@/features/basket/shared/payment/usePayment';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useTaxCreditOffer } from '../../shared/useTaxCreditOffer';
import { useNotes } from './notes';
import { useAutomaticMembershipPaywall } from './useAutomaticMembershipPaywall';

/** Validates the basket when the screen opens. On submit, saves the notes for the pro, pays and books. */
export const useRecapCreation = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isRecurring = useAppSelector(isRecurringCleaningSelector);
  const { potentialValidation, potentialCreation, promotion } = useAppSelector(({ basket }) => basket);
  const [hadCode] = useState(promotion.success);
  const { notes, save } = useNotes();
  const taxCredit = useTaxCreditOffer();
  const cards = useFetchCreditCards();
  const {
    submitPayment,
    paymentErrors,
    isPaymentLoading,
    isSubmitPaymentDisabled,
    sameSessionModal,
    ...payment
  } = usePayment({
    ...cards,
    currentScreen: 'Recap',
    isRecurring,
    shouldNavigateToITCWebViewOnSuccess: taxCredit.needsAccount,
  });
  // Wait for a running check of a promo code, so that the code applies to this booking.
  const { isLoading: isCheckingCode } = usePromotionCheck();
  useAutomaticMembershipPaywall();

  const validate = useEffectEvent(() => {
    dispatch(actions.basket.resetPotentialValidation());
    dispatch(actions.basket.validatePotential(store.getState()));
  });
  const hasLostCode = hadCode && !promotion.success;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a basket that was refused for its expired code may be valid without it.
  useEffect(() => validate(), [hasLostCode]);

  const errors = paymentErrors.length > 0 ? paymentErrors : getAlertLines(potentialValidation.errors);
  const isRefused = errors.length > 0;
  useEffect(() => {
    // The chosen time may be taken, and should not be offered again when the customer goes back.
    if (isRefused) dispatch(actions.basket.refetchTimeSlots());
  }, [isRefused, dispatch]);
  return {
    isRecurring,
    notes,
    taxCredit,
    paymentMethods: { ...cards, ...payment },
    sameSessionModal,
    errors,
    /** False if the errors are older: the customer may be reading the summary. */
    hasSubmitErrors: paymentErrors.length > 0,
    bookButton: {
      onPress: () => {
        save();
        submitPayment();
      },
      // After a lost response, the next press validates the basket again.
      isDisabled:
        isSubmitPaymentDisabled || !(potentialValidation.success || potentialCreation.shouldValidateAgain),
      isLoading: isPaymentLoading || potentialValidation.onGoing || isCheckingCode,
    },
  };
};
