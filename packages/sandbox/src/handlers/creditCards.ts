/*
 * Keeps the customer's saved cards in the state and hands out client secrets for new cards and
 * payments. All handlers need an account, and cards are looked up through cardsOf, so another
 * customer's card counts as not found. The list and the deletion both ask isRemovable, so the flag
 * that the app receives agrees with what a deletion allows.
 */
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { ownPotentials } from '../bookings/find.ts';
import { isWaiting, upcomingSessionsOf } from '../bookings/stages.ts';
import { getBodyFields, getBodyObject } from '../http/body.ts';
import { type Call, type Handlers, invalid, notFound } from '../http/response.ts';
import { text } from '../http/text.ts';
import { newId } from '../newId.ts';
import { newCard } from '../records/creditCards.ts';
import { requireAccount } from './requireAccount.ts';

/** The id that the app's payment stand-in gives to each new card. */
const NEW_PAYMENT_METHOD = 'pm_new';

const cardsOf = (call: Call) => {
  const { user } = requireAccount(call);
  return call.state.creditCards.filter(({ customer }) => customer === user.public_id);
};

/** The last card can't be removed while the customer has bookings to pay. */
const isRemovable = (call: Call) =>
  cardsOf(call).length > 1 ||
  !ownPotentials(call).some(
    (potential) => isWaiting(potential) || upcomingSessionsOf(call.state, potential.public_id).length > 0,
  );

/**
 * The removable flag is the same for all cards of a customer: with two, both can be removed, but
 * once one is gone the other depends on the bookings.
 */
export const creditCards: Handlers = {
  'GET /customer/credit_cards': (call): SavedCreditCard[] =>
    cardsOf(call).map(({ customer, ...card }) => ({ ...card, removable: isRemovable(call) })),

  'GET /customer/credit_cards/new': (call) => {
    requireAccount(call);
    return { client_secret: `${newId('seti')}_secret` };
  },

  'POST /customer/credit_cards': (call) => {
    const { user } = requireAccount(call);
    const { stripe_setup_intent_id: intent } = getBodyFields(call);
    if (typeof intent !== 'string' || !intent) {
      throw invalid(text('Cette carte n’a pas été confirmée', 'This card has not been confirmed'));
    }
    // The customer's first card gets the fixed id and later ones a generated id, because the
    // deletion finds a card by its stripe_id and needs it to be unique for the customer.
    const isKnown = cardsOf(call).some(({ stripe_id }) => stripe_id === NEW_PAYMENT_METHOD);
    call.state.creditCards.push(newCard(user.public_id, isKnown ? newId('pm') : NEW_PAYMENT_METHOD));
    return {};
  },

  'DELETE /customer/credit_cards/:id': (call) => {
    const card = cardsOf(call).find(({ stripe_id }) => stripe_id === call.params.id);
    if (!card) throw notFound(text('Cette carte n’existe pas', 'There is no such card'));
    if (!isRemovable(call)) {
      throw invalid(text('Cette carte sert à une réservation', 'A booking is paid with this card'));
    }
    // Compares the card itself and not its stripe_id: two customers can both have a card called
    // pm_new, and the other one's must stay.
    call.state.creditCards = call.state.creditCards.filter((other) => other !== card);
    return {};
  },

  /** For Apple Pay and Google Pay. */
  'POST /customer/potentials/payment_intents': (call) => {
    requireAccount(call);
    const { amount } = getBodyObject(call, 'payment_intent');
    // Number.isInteger is false for strings, so "1200" is refused like 0, -5 or 12.5. It does not
    // narrow the type, hence the Number() in the comparison.
    if (!Number.isInteger(amount) || Number(amount) <= 0) {
      throw invalid(text('Ce montant n’est pas valide', 'This amount is not valid'));
    }
    return { data: { client_secret: `${newId('pi')}_secret` } };
  },
};
