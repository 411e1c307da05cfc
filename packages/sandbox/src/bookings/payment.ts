/*
 * Plays the bank's part when a booking is paid, and stores new cards. The two functions share
 * `checkout`: `bankAnswer` decides how the next payment ends, and `cardToConfirm` keeps the card
 * while the customer confirms. `payFor` returns nothing on success and throws a 422 error
 * otherwise. `rememberCard` falls back on the kept card when a request brings only a payment
 * intent.
 */
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import type { Account } from '../accounts.ts';
import { HttpError } from '../http/response.ts';
import { text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { newId } from '../newId.ts';
import { newCard } from '../records/creditCards.ts';
import type { BookingDetails } from './records.ts';
import { isRecurringChildcare } from './stages.ts';

/** Regular childcare needs no payment with the request, because its first session is agreed on later. */
export const payFor = (request: Partial<PotentialRequest>, details: BookingDetails, { checkout }: Memory) => {
  const { stripe_payment_method_id: method, stripe_payment_intent_id: intent } = request;
  if (isRecurringChildcare(details)) return;
  if (!method && !intent) {
    throw new HttpError(422, {
      errors: { payment: text('aucun moyen de paiement', 'no payment method') },
    });
  }
  const { bankAnswer } = checkout;
  // Reset before the errors below are thrown, so that a refusal or a confirmation applies to one
  // attempt and the next one is accepted.
  checkout.bankAnswer = 'accepts';
  if (bankAnswer === 'refuses') {
    throw new HttpError(422, {
      errors: { payment: text('votre banque a refusé le paiement', 'your bank declined the payment') },
    });
  }
  if (bankAnswer === 'asks the customer') {
    // A request with only an intent has no card to keep, so the earlier one stays.
    checkout.cardToConfirm = method ?? checkout.cardToConfirm;
    throw new HttpError(422, {
      errors: { payment: text('votre banque demande une confirmation', 'your bank asks for a confirmation') },
      requires_action: true,
      payment_intent_client_secret: `${intent ?? newId('pi')}_secret`,
    });
  }
};

/** Saves a new card for the next booking, if the customer wants that. */
export const rememberCard = (
  request: Partial<PotentialRequest>,
  { user }: Account,
  { creditCards, checkout }: Memory,
) => {
  const { stripe_payment_method_id, stripe_payment_intent_id, remember_credit_card } = request;
  const method = stripe_payment_method_id ?? (stripe_payment_intent_id && checkout.cardToConfirm);
  // Compares the customer too: the same card may be saved once for each customer.
  const isSaved = creditCards.some(
    ({ customer, stripe_id }) => customer === user.public_id && stripe_id === method,
  );
  if (method && remember_credit_card && !isSaved) creditCards.push(newCard(user.public_id, method));
};
