import type { PaymentInfos } from '@tolvik/common/basket/basketState';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getBasketPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { bookingCreated } from '@/integrations/messenger/messengerEvents';
import { getPurchaseKey } from './getPurchaseKey';
import { confirmWithBank, obtainPayment } from './obtainPayment';
import type { PaymentChoice } from './paymentChoice';

/**
 * Pays for the basket and has it booked. Gives the booking, or null when the marketplace refused it: the store then
 * knows why. Whatever becomes of the basket and the screen meanwhile, what the customer agreed to is what is booked.
 */
export const payForBooking =
  (choice: PaymentChoice): Operation<Promise<PotentialRecord | null>, RootState> =>
  async (dispatch, getState) => {
    const agreed = getState();
    const { basket } = agreed;
    const config = getCurrentConfig(agreed);
    const hasMembership = hasOrWantsMembership(agreed);
    const amount = getTotalPriceToPay({ prices: getBasketPrices(agreed, config), hasMembership });
    const purchaseKey = getPurchaseKey(basket, amount);
    const isPreauthorizationSkipped = Boolean(basket.potentialValidation.skipPreauthorization);

    const book = async (payment: PaymentInfos) => {
      const paymentInfos = { ...payment, purchaseKey, preauthorizationSkipped: isPreauthorizationSkipped };
      dispatch(actions.basket.setBasketAttributeValue('paymentInfos', paymentInfos));
      const paidBasket = { ...agreed, basket: { ...basket, paymentInfos } };
      await dispatch(
        actions.basket.createPotential({
          hasMembership,
          config,
          agreed: paidBasket,
          // The messenger hears of a paid booking twice: from here, and with everybody else when it opens.
          trackingCallback: bookingCreated,
        }),
      );
      return getState().basket.potentialCreation;
    };

    dispatch(actions.basket.resetPotentialCreation());
    // A try whose answer was lost may have paid for this request already: that payment is used again. Unless the
    // marketplace warns that it has such a booking: then this is another one, which needs its own payment.
    const { stripePaymentIntentId, purchaseKey: paidPurchase } = basket.paymentInfos;
    const isBooked = basket.potentialValidation.warnings.length > 0;
    const isPaid = stripePaymentIntentId !== undefined && paidPurchase === purchaseKey && !isBooked;
    let creation = await book(
      isPaid
        ? basket.paymentInfos
        : await obtainPayment(choice, { basket, amount, isPreauthorizationSkipped }),
    );
    // A bank may ask more than once.
    while (!creation.result && creation.requiresAction) {
      creation = await book(await confirmWithBank(creation.paymentIntentClientSecret));
    }
    return creation.result;
  };
