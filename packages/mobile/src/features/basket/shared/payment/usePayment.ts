/*
 * Holds the state behind the payment controls and runs a purchase from the press to the new
 * booking. The selected method is derived on each render from what the customer chose, the typed
 * card and the methods available. A press sends a snapshot of the store with that choice through
 * `useSendBooking`; the outcome either opens the booking or opens a warning, from which the same
 * purchase can be sent again as confirmed.
 */
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { payment } from '@/integrations/payment/payment';
import { sameSessionModalTracking } from '@/integrations/tracking/events/funnel';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useRecheckPromoCode } from '../../PromoCode/useRecheckPromoCode';
import { bookBasket, type Purchase } from './bookBasket';
import { openBooking } from './openBooking';
import type { TypedCard } from './PaymentMethods/CardForm';
import { getPaymentChoice, type PaymentChoice, type PaymentMethod } from './paymentChoice';
import { isSendingBookingNow, useSendBooking } from './useSendBooking';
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
  // Gives access to the state at the moment of the press, without rendering again on each change
  // of the store.
  const store = useStore<RootState>();
  const navigation = useMainStackNavigation();
  const { potentialCreation, potentialValidation, universe } = useAppSelector(({ basket }) => basket);
  const mode = useAppSelector(getBasketMode);
  const user = useAppSelector(getCurrentUser);
  const warning = useModalObject<Purchase>();
  // `isSendingBooking` covers the whole app, so it is also true for a booking sent from another
  // screen, while `outcome` and `errors` belong to this hook's own mutation.
  const { send, outcome, isSendingBooking, errors } = useSendBooking(bookBasket, useRecheckPromoCode());
  // Stays empty until the customer picks something. The default card is never stored here, so it
  // can still change when the list of cards arrives.
  const [chosen, setChosen] = useState<PaymentChoice>({});
  const [typedCard, setTypedCard] = useState<TypedCard>();
  const [isApplePaySupported, setIsApplePaySupported] = useState(false);

  useTrackPaymentPage({ currentScreen, isRecurring });
  useEffect(() => {
    // An undefined result counts as not supported, which keeps Apple Pay hidden.
    tryOrReport(payment.isApplePaySupported).then((isSupported = false) =>
      setIsApplePaySupported(isSupported),
    );
  }, []);
  // The customer can't leave the screen during a payment: without seeing it, they might pay again.
  useEffect(
    () => navigation.addListener('beforeRemove', (event) => isSendingBookingNow() && event.preventDefault()),
    [navigation],
  );

  // Called with a method, it returns the handler for that method. Without a `paymentMethodId`, the
  // handler clears the card id chosen before.
  const onPaymentMethodChange = useCallback(
    (method: PaymentMethod) =>
      ({ paymentMethodId }: { paymentMethodId?: string } = {}) => {
        // Ignore changes during a payment: the payment service still reads the card field, which must stay mounted.
        if (!isSendingBookingNow()) setChosen({ method, creditCardId: paymentMethodId });
      },
    [],
  );

  // The strict comparison means that an undefined `skipPreauthorization` also rules out Apple Pay.
  const canPayWithApplePay =
    isApplePaySupported && !isRecurring && potentialValidation.skipPreauthorization === false;
  // Keep a half-typed card selected when other payment methods appear.
  const wanted: PaymentChoice = !chosen.method && typedCard ? { method: 'new_credit_card' } : chosen;
  // With nothing chosen or typed and valid cards `a` and `b`, this gives `b`. Without cards it
  // gives `{}`, and `isReady` then waits for a complete typed card.
  const choice = getPaymentChoice(wanted, { creditCards, canPayWithApplePay });
  const isReady =
    choice.creditCardId !== undefined || choice.method === 'apple_pay' || typedCard?.complete === true;

  const context = { universeReference: universe, userPublicId: user?.public_id, mode, currentScreen };
  const book = async (purchase: Purchase) => {
    // `send` resolves to undefined after an error or while another booking is being sent: neither
    // branch runs then, and an error shows through `errors`.
    const { booking, unconfirmed } = (await send(purchase)) ?? {};
    if (unconfirmed) {
      sameSessionModalTracking({ ...context, eventType: 'DuplicateAlertSee' });
      // Keeps the whole purchase, with its state and choice, for `onPrimaryPress`.
      warning.open(unconfirmed);
    }
    if (booking)
      dispatch(
        openBooking({
          booking,
          currentScreen,
          needsTaxCreditAccount: shouldNavigateToITCWebViewOnSuccess,
        }),
      );
  };

  // `isPaymentLoading` stays true once there is a booking, so the button doesn't become active
  // again before the screen is replaced.
  return {
    canPayWithApplePay,
    isCardAuthOngoing: isSendingBooking && potentialCreation.requiresAction,
    isPaymentLoading: isCreditCardsLoading || isSendingBooking || outcome?.booking !== undefined,
    isSubmitPaymentDisabled: !isReady,
    onPaymentMethodChange,
    paymentErrors: errors,
    selectedExistingCreditCardId: choice.creditCardId,
    selectedPaymentMethod: choice.method,
    setNewCreditCardForm: setTypedCard,
    // Reads the store at the press, so the purchase holds the latest basket even if this screen
    // has not rendered it yet.
    submitPayment: () => book({ state: store.getState(), choice }),
    /** Props of `SameSessionModal`. */
    sameSessionModal: {
      ...context,
      isOpen: warning.isOpen,
      onClose: warning.close,
      // Sends the stored purchase rather than a new snapshot, so the customer confirms the basket
      // that the warning was about. Does nothing when no purchase is stored.
      onPrimaryPress: () => warning.value && book({ ...warning.value, isConfirmed: true }),
      warnings: warning.value?.state.basket.potentialValidation.warnings,
    },
  };
};
