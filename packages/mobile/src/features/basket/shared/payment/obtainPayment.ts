/*
 * Turns the customer's payment choice into the ids for the booking request. `obtainPayment`
 * branches to Apple Pay, a saved card or a new card, while `confirmWithBank` is a separate step
 * that needs a client secret. Work that waits for a server or the payment service runs inside
 * `reportFailure`, which notifies the error and rethrows it, so callers still have to handle the
 * rejection.
 */
import type { PaymentInfos } from '@tolvik/common/basket/basketState';
import { getCurrentCountry, getCurrentCurrency } from '@tolvik/common/country';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/core/http/errors';
import { creditCards } from '@/data/endpoints/creditCards';
import { potentials } from '@/data/endpoints/potentials';
import { getAmountToPay } from '@/data/store/slices/basket/selectors/amountToPay';
import type { RootState } from '@/data/store/store';
import {
  createCardError,
  createNewCard,
  saveNewCard,
  scaCheck,
  scaCheckError,
  scaCheckSuccess,
  useNewCard as trackNewCard,
  useExistingCard as trackSavedCard,
} from '@/integrations/messenger/messengerEvents';
import { payment } from '@/integrations/payment/payment';
import { requireId } from '@/integrations/payment/requireId';
import { getApplePayParams } from './applePay';
import type { PaymentChoice } from './paymentChoice';

/** `trackError` also tells customer support, in the messenger. */
const reportFailure = async (step: () => Promise<PaymentInfos>, trackError?: (message: string) => void) => {
  try {
    // The `await` matters: returning the bare promise would let a rejection leave the function
    // without passing through `catch`.
    return await step();
  } catch (cause) {
    const error = toError(cause);
    errorNotifier.notify(error);
    trackError?.(error.message);
    // Rethrown so that the caller doesn't go on to book without payment ids.
    throw error;
  }
};

/**
 * Makes no request, so it needs no `reportFailure`: the id of the saved card is already the
 * payment method id.
 */
const payWithSavedCard = (id: string): PaymentInfos => {
  trackSavedCard(id);
  return { stripePaymentMethodId: id };
};

/**
 * With a preauthorization, the bank blocks the amount when the booking is made. Without one,
 * the bank only confirms here that the card can be saved for a later payment.
 */
const payWithNewCard = (isPreauthorizationSkipped: boolean) =>
  reportFailure(async () => {
    const { client_secret } = await creditCards.initiate();
    // Sent before the card is confirmed or created, so a failure below is still preceded by its
    // start event.
    if (isPreauthorizationSkipped) saveNewCard();
    else createNewCard();
    const outcome = isPreauthorizationSkipped
      ? await payment.confirmSetupIntent(client_secret)
      : await payment.createPaymentMethod();
    // Read before `trackNewCard`, so that a missing id that makes `requireId` throw is reported as
    // a card error, not tracked as a used card.
    const id = requireId('paymentMethodId', outcome);
    trackNewCard(id);
    return { stripePaymentMethodId: id };
  }, createCardError);

const payWithApplePay = (state: RootState) =>
  reportFailure(async () => {
    const { address, customer, universe } = state.basket;
    // Read once, so that the payment intent and the Apple Pay parameters carry the same amount.
    const amount = getAmountToPay(state);
    const { data } = await potentials.createPaymentIntent({
      amount,
      universe,
      currency: getCurrentCurrency(),
      country_code: getCurrentCountry(),
      street_number: address.street_number,
      street_name: address.street_name,
      zip_code: address.zip_code,
      city: address.city,
      first_name: customer.first_name,
      last_name: customer.last_name,
      phone: customer.phone,
    });
    // The intent has to exist first, because the confirmation needs its `client_secret`.
    const outcome = await payment.confirmApplePay(data.client_secret, getApplePayParams(amount));
    return {
      stripePaymentIntentId: requireId('paymentIntentId', outcome),
      stripePaymentMethodId: outcome.paymentMethodId,
    };
  });

/** Prepares the payment of the basket in `state`, and resolves to the ids that the booking request sends. */
export const obtainPayment = async (
  { method, creditCardId }: PaymentChoice,
  state: RootState,
): Promise<PaymentInfos> => {
  // The order decides: with `apple_pay`, a `creditCardId` is ignored, and otherwise an id is
  // enough to pay with a saved card, whatever the method. An empty choice `{}` falls through to
  // the new card.
  if (method === 'apple_pay') return payWithApplePay(state);
  if (creditCardId) return payWithSavedCard(creditCardId);
  // An undefined `skipPreauthorization` becomes false and leads to `createPaymentMethod`; only a
  // truthy value leads to `confirmSetupIntent`.
  return payWithNewCard(Boolean(state.basket.potentialValidation.skipPreauthorization));
};

/** Lets the customer confirm the payment with their bank (3-D Secure). */
export const confirmWithBank = (clientSecret: string) =>
  reportFailure(async () => {
    // Marks the start of the check. `scaCheckSuccess` follows only once there is an intent id; an
    // error in between goes to `scaCheckError` instead.
    scaCheck();
    const id = requireId('paymentIntentId', await payment.handleNextAction(clientSecret));
    scaCheckSuccess(id);
    return { stripePaymentIntentId: id };
  }, scaCheckError);
