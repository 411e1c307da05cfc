import type { PaymentInfos } from '@tolvik/common/basket/basketState';
import { getPrestationGroups } from '@tolvik/common/basket/prestationGroups';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { ApiError } from '@/core/http/ApiError';
import { watchSession } from '@/core/http/client';
import { unknownErrorText } from '@/core/http/errorTexts';
import { throwFailure } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { reducer } from '@/data/store/slices/basket/reducer';
import { getAmountToPay } from '@/data/store/slices/basket/selectors/amountToPay';
import { isBasketPriced } from '@/data/store/slices/basket/selectors/prices';
import type { RootState } from '@/data/store/store';
import { bookingCreated } from '@/integrations/messenger/messengerEvents';
import { confirmWithBank, obtainPayment } from './obtainPayment';
import type { PaymentChoice } from './paymentChoice';

export type Purchase = {
  /** The app's state when the customer pressed "Book". Whatever changes later is not booked. */
  state: RootState;
  choice: PaymentChoice;
  /** The customer has read the warnings of the marketplace, and still wants the booking. */
  isConfirmed?: boolean;
};

type Outcome = {
  booking?: PotentialRecord;
  /** Nothing was paid yet: the customer has to read the warnings first. */
  unconfirmed?: Purchase;
};

/** After a lost response, the booking may exist. The marketplace then warns about it. */
const validateAgain =
  (state: RootState): Thunk<Promise<RootState>, RootState> =>
  async (dispatch) => {
    const response = await dispatch(actions.basket.validatePotential(state));
    throwFailure(response);
    // Not read from the store: by now, another validation may have reset it.
    return { ...state, basket: reducer(state.basket, response) };
  };

/** A payment can only be sent again for the same services, time, address and price. */
const getPurchaseKey = (state: RootState) => {
  const { universe, duration, weekly_recurrence, appointment, address, potentialValidation } = state.basket;
  return JSON.stringify([
    getAmountToPay(state),
    [universe, getPrestationGroups(state.basket), duration, weekly_recurrence],
    appointment,
    address.address,
    // With a new warning, the payment may belong to a booking that exists: a second one needs its own payment.
    potentialValidation.warnings.map(({ code }) => code),
  ]);
};

type RefusedPayment = { requires_action?: boolean; payment_intent_client_secret?: string };

/** Set if the bank asks the customer to confirm the payment. */
const getSecretToConfirm = (error: unknown) => {
  const response = error instanceof ApiError ? (error.response as RefusedPayment | undefined) : undefined;
  return response?.requires_action ? response.payment_intent_client_secret : undefined;
};

const pay =
  ({ state, choice }: Purchase): Thunk<Promise<PotentialRecord>, RootState> =>
  async (dispatch, getState) => {
    // The catalogue may have changed since the validation. Stop before the customer pays.
    if (!isBasketPriced(state)) throw new Error(unknownErrorText());
    const { basket } = state;
    const purchaseKey = getPurchaseKey(state);
    const isSameSession = watchSession();

    const book = async (payment: PaymentInfos): Promise<PotentialRecord> => {
      // The bank can take minutes: by now, another customer may have signed in.
      if (!isSameSession()) throw new Error('The customer signed out before the bank confirmed the payment');
      const preauthorizationSkipped = Boolean(basket.potentialValidation.skipPreauthorization);
      const paymentInfos = { ...payment, purchaseKey, preauthorizationSkipped };
      // By now, the store may hold another booking, which must not get this payment.
      if (getState().basket.appointment === basket.appointment)
        dispatch(actions.basket.setBasketAttributeValue('paymentInfos', paymentInfos));
      const stateToBook = { ...state, basket: { ...basket, paymentInfos } };
      try {
        // This event reaches the messenger twice: from here and from `openBooking`.
        return await dispatch(actions.basket.createPotential(stateToBook, bookingCreated));
      } catch (error) {
        const secret = getSecretToConfirm(error);
        if (!secret) throw error;
        // The bank may ask for more than one confirmation.
        return book(await confirmWithBank(secret));
      }
    };

    // If the response to an earlier try was lost, that try may have paid already.
    const { paymentInfos } = basket;
    const isPaid = paymentInfos.stripePaymentIntentId && paymentInfos.purchaseKey === purchaseKey;
    return book(isPaid ? paymentInfos : await obtainPayment(choice, state));
  };

/** Pays for the basket and books it, unless the marketplace warns about something, such as a second booking. */
export const bookBasket =
  (purchase: Purchase): Thunk<Promise<Outcome>, RootState> =>
  async (dispatch) => {
    const { shouldValidateAgain } = purchase.state.basket.potentialCreation;
    const state = shouldValidateAgain ? await dispatch(validateAgain(purchase.state)) : purchase.state;
    const isWarned = state.basket.potentialValidation.warnings.length > 0;
    if (isWarned && !purchase.isConfirmed) return { unconfirmed: { ...purchase, state } };
    return { booking: await dispatch(pay({ ...purchase, state })) };
  };
