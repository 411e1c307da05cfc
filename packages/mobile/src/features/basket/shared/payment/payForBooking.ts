import type { PaymentInfos } from '@tolvik/common/basket/basketState';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { watchSession } from '@/core/http/client';
import { unknownErrorText } from '@/core/http/errorTexts';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import type { Action, Thunk } from '@/data/store/conventions/actions';
import { getAmountToPay } from '@/data/store/slices/basket/selectors/amountToPay';
import { isBookingBeingModified } from '@/data/store/slices/basket/selectors/bookings';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { isBasketPriced } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { bookingCreated } from '@/integrations/messenger/messengerEvents';
import { getPurchaseKey } from './getPurchaseKey';
import { confirmWithBank, obtainPayment } from './obtainPayment';
import type { PaymentChoice } from './paymentChoice';

/**
 * Pays for the basket and books it. Resolves to the booking, or to null if the marketplace
 * refused it: the errors are then in the store. Always books the basket as it was when the
 * customer pressed the button, even if the basket or the screen changes during the payment.
 */
export const payForBooking =
  (choice: PaymentChoice): Thunk<Promise<PotentialRecord | null>, RootState> =>
  async (dispatch, getState) => {
    const stateAtPress = getState();
    // The catalogue may have changed since the validation. Stop before the customer pays.
    if (!isBasketPriced(stateAtPress)) throw new Error(unknownErrorText());
    const { basket } = stateAtPress;
    const config = getCurrentConfig(stateAtPress);
    const hasMembership = hasOrWantsMembership(stateAtPress);
    const amount = getAmountToPay(stateAtPress);
    const purchaseKey = getPurchaseKey(basket, amount);
    const isPreauthorizationSkipped = Boolean(basket.potentialValidation.skipPreauthorization);
    const warningCodes = basket.potentialValidation.warnings.map(({ code }) => code);
    const isSameSession = watchSession();

    let request: Promise<Action> | undefined;
    const book = async (payment: PaymentInfos) => {
      // The bank can take minutes: by now, another customer may have signed in.
      if (!isSameSession()) throw new Error('The customer signed out before the bank confirmed the payment');
      const paymentInfos = {
        ...payment,
        purchaseKey,
        warningCodes,
        preauthorizationSkipped: isPreauthorizationSkipped,
      };
      // By now, the basket may hold another booking, whose modification must not be sent with this payment.
      if (!isBookingBeingModified(getState()))
        dispatch(actions.basket.setBasketAttributeValue('paymentInfos', paymentInfos));
      const stateToBook = { ...stateAtPress, basket: { ...basket, paymentInfos } };
      request = dispatch(
        actions.basket.createPotential({
          hasMembership,
          config,
          confirmedState: stateToBook,
          // This event reaches the messenger twice: from here and from `openBooking`.
          trackingCallback: bookingCreated,
        }),
      );
      await request;
      return getState().basket.potentialCreation;
    };

    dispatch(actions.basket.resetPotentialCreation());
    // If the response to an earlier try was lost, that try may have paid for this purchase
    // already: reuse its payment. If the marketplace warns about an existing booking since then,
    // the customer is making a second booking, which needs a payment of its own.
    const {
      stripePaymentIntentId,
      purchaseKey: paidPurchase,
      warningCodes: earlier = [],
    } = basket.paymentInfos;
    const hasNewWarning = warningCodes.some((code) => !earlier.includes(code));
    const canReusePayment =
      stripePaymentIntentId !== undefined && paidPurchase === purchaseKey && !hasNewWarning;
    let creation = await book(
      canReusePayment
        ? basket.paymentInfos
        : await obtainPayment(choice, { basket, amount, isPreauthorizationSkipped }),
    );
    // The bank may ask for more than one confirmation.
    while (!creation.result && creation.requiresAction) {
      creation = await book(await confirmWithBank(creation.paymentIntentClientSecret));
    }
    // Only the last attempt: the earlier ones "failed" because the bank asked the customer to confirm the payment.
    if (!creation.result && request) await followThunk('booking', request);
    return creation.result;
  };
