import { useEffect, useEffectEvent } from 'react';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { usePayment } from '@/features/basket/shared/payment/usePayment';
import { useTaxCreditOffer } from '../../shared/useTaxCreditOffer';
import { useBook } from '../../shared/validation/useBook';
import { usePotentialCreation } from '../../shared/validation/usePotentialCreation';
import { useAutomaticMembershipPaywall } from './useAutomaticMembershipPaywall';
import { useNotes } from './useNotes';
import { useRefetchTimeSlots } from './useRefetchTimeSlots';

const currentScreen = 'Recap';

/** Validates the basket when the screen opens. On submit, saves the notes for the pro, pays and books. */
export const useRecapCreation = () => {
  const isRecurring = useAppSelector(isRecurringCleaningSelector);
  const { notes, save } = useNotes();
  const taxCredit = useTaxCreditOffer();
  const cards = useFetchCreditCards();
  const payment = usePayment({
    ...cards,
    currentScreen,
    isRecurring,
    shouldNavigateToITCWebViewOnSuccess: taxCredit.needsAccount,
  });
  const { book, canBook, sameSessionModal, ...validationOnSubmit } = useBook({
    pay: () => {
      save();
      payment.submitPayment();
    },
    currentScreen,
  });
  const { startValidation, ...validationOnOpen } = usePotentialCreation();
  const validate = useEffectEvent(startValidation);
  useEffect(() => validate(), []);
  useAutomaticMembershipPaywall();

  const submitErrors = [...payment.paymentErrors, ...validationOnSubmit.validationErrors];
  // Both validations show the same result.
  const errors = submitErrors.length > 0 ? submitErrors : validationOnOpen.validationErrors;
  useRefetchTimeSlots(errors.length > 0);
  return {
    isRecurring,
    notes,
    taxCredit,
    paymentMethods: { ...cards, ...payment },
    sameSessionModal,
    errors,
    /** False if the errors are older: the customer may be reading the summary. */
    hasSubmitErrors: submitErrors.length > 0,
    bookButton: {
      onPress: book,
      isDisabled: !canBook || payment.isSubmitPaymentDisabled,
      isLoading: payment.isPaymentLoading || validationOnOpen.isValidating || validationOnSubmit.isValidating,
    },
  };
};
