import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { payment } from '@/integrations/payment/payment';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { useToast } from '@/ui/toasts/useToast';
import { useRecheckPromoCode } from '../../PromoCode/useRecheckPromoCode';
import { closeReplacedSteps } from './closeReplacedSteps';
import { openBooking } from './openBooking';
import type { TypedCard } from './PaymentMethods/CardForm';
import { getPaymentChoice, type PaymentChoice, type PaymentMethod } from './paymentChoice';
import { potentialErrors } from './potentialErrors';
import { isPayingNow, usePaymentMutation } from './usePaymentMutation';
import { useTrackPaymentPage } from './useTrackPaymentPage';

type PaymentInputs = {
  /** From `useFetchCreditCards`. */
  creditCards?: SavedCreditCard[];
  isCreditCardsLoading: boolean;
  currentScreen: 'Recap' | 'Payment';
  isRecurring: boolean;
  /** The customer wants the instant tax credit, but has no account for it yet. */
  shouldNavigateToITCWebViewOnSuccess: boolean;
};

/** Keeps the chosen payment method, pays and books, then opens the new booking. */
export const usePayment = ({
  creditCards,
  isCreditCardsLoading,
  currentScreen,
  isRecurring,
  shouldNavigateToITCWebViewOnSuccess,
}: PaymentInputs) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  const { potentialCreation, potentialValidation } = useAppSelector(({ basket }) => basket);
  const { pay, isPaying, isPaid, failure } = usePaymentMutation();
  const recheckPromoCode = useRecheckPromoCode();
  useSeenError(potentialCreation.errors);
  const [chosen, setChosen] = useState<PaymentChoice>({});
  const [typedCard, setTypedCard] = useState<TypedCard>();
  const [isApplePaySupported, setIsApplePaySupported] = useState(false);

  useTrackPaymentPage({ currentScreen, isRecurring });
  useEffect(() => {
    tryOrReport(payment.isApplePaySupported).then((isSupported = false) =>
      setIsApplePaySupported(isSupported),
    );
  }, []);
  // The customer can't leave the screen during a payment: without seeing it, they might pay again.
  useEffect(
    () => navigation.addListener('beforeRemove', (event) => isPayingNow() && event.preventDefault()),
    [navigation],
  );

  const onPaymentMethodChange = useCallback(
    (method: PaymentMethod) =>
      ({ paymentMethodId }: { paymentMethodId?: string } = {}) => {
        // Ignore changes during a payment: the payment service still reads the card field, which must stay mounted.
        if (!isPayingNow()) setChosen({ method, creditCardId: paymentMethodId });
      },
    [],
  );

  const canPayWithApplePay =
    isApplePaySupported && !isRecurring && potentialValidation.skipPreauthorization === false;
  // Keep a half-typed card selected when other payment methods appear.
  const wanted: PaymentChoice = !chosen.method && typedCard ? { method: 'new_credit_card' } : chosen;
  const choice = getPaymentChoice(wanted, { creditCards, canPayWithApplePay });
  const isReady =
    choice.creditCardId !== undefined || choice.method === 'apple_pay' || typedCard?.complete === true;

  return {
    canPayWithApplePay,
    isCardAuthOngoing:
      isPaying && !isPaid && Boolean(potentialCreation.requiresAction) && !potentialCreation.onGoing,
    isPaymentLoading: isCreditCardsLoading || isPaying || isPaid,
    isSubmitPaymentDisabled: !isReady,
    onPaymentMethodChange,
    paymentErrors: [...potentialErrors(potentialCreation), ...(failure ? [failure] : [])],
    selectedExistingCreditCardId: choice.creditCardId,
    selectedPaymentMethod: choice.method,
    setNewCreditCardForm: setTypedCard,
    submitPayment: async () => {
      const booking = await pay(choice);
      if (!booking) {
        if (!dispatch(closeReplacedSteps())) recheckPromoCode();
        return;
      }
      dispatch(
        openBooking({
          booking,
          currentScreen,
          needsTaxCreditAccount: shouldNavigateToITCWebViewOnSuccess,
          addToast,
        }),
      );
    },
  };
};
