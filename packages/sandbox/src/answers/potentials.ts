import type { PotentialRequest, ValidationAnswer } from '@tolvik/common/basket/potentialRequest';
import { checkRequest } from '../bookings/checkRequest.ts';
import { warningsOfDuplicate } from '../bookings/duplicate.ts';
import { potentialOf, potentialsOf } from '../bookings/find.ts';
import { openPotential, publish, readProWishes } from '../bookings/openPotential.ts';
import { payFor, rememberCard } from '../bookings/payment.ts';
import { isWaiting, nextOrderOf, sessionsOf } from '../bookings/stages.ts';
import { toPotential } from '../bookings/toPotential.ts';
import { readWishes } from '../bookings/wishes.ts';
import { type Answers, type Call, invalid } from '../http/answer.ts';
import { recordOf } from '../http/body.ts';
import { text, type Worded } from '../http/text.ts';
import { requestMembership } from '../membership.ts';
import { signedIn } from './signedIn.ts';

/** A request about a basket. What can't be used of it is refused by the checks that follow. */
export const requestOf = (call: Call): Partial<PotentialRequest> => recordOf(call, 'potential');

export const potentials: Answers = {
  'POST /customer/potentials/validate': (call): Worded<ValidationAnswer> => {
    const { checkout } = call.state;
    const wishes = readWishes(requestOf(call), signedIn(call));
    checkRequest(wishes, call.state);
    return {
      skip_preauthorization: checkout.skipPreauthorization,
      stripe_client_secret: null,
      warnings: [...checkout.warnings, ...warningsOfDuplicate(wishes, potentialsOf(call))],
    };
  },

  'POST /customer/potentials': (call) => {
    const account = signedIn(call);
    const request = requestOf(call);
    const wishes = readWishes(request, account);
    checkRequest(wishes, call.state);
    payFor(request, wishes, call.state);
    rememberCard(request, account, call.state);
    if (request.membership_requested) requestMembership(account);

    const isFirst = potentialsOf(call).length === 0;
    const potential = publish(
      call.state,
      openPotential(account.user.public_id, wishes, readProWishes(request)),
    );
    return {
      ...toPotential(potential, call.state),
      zoho_name: potential.public_id.toUpperCase(),
      tracked_object_id: potential.public_id,
      user_first_potential: isFirst,
      pro_price_base: Math.round(wishes.total_price * 0.75),
      creation_type: 'customer',
      predicted_ltv: wishes.total_price * 3,
    };
  },

  'GET /customer/potentials/:id': (call) => ({ data: toPotential(potentialOf(call), call.state) }),

  /** The next order takes the place of a request that a pro has accepted. */
  'GET /customer/potentials/:id/orders/next': (call) => ({
    data: { public_id: nextOrderOf(call.state, potentialOf(call))?.public_id },
  }),

  'POST /customer/potentials/:id/call_me_back': (call) => {
    const potential = potentialOf(call);
    call.state.callBackRequests.push(potential.public_id);
    return { data: { public_id: potential.public_id } };
  },

  'PUT /customer/potentials/:id': (call) => {
    const potential = potentialOf(call);
    const request = requestOf(call);
    if (Object.keys(request).join() === 'instant_tax_credit_interested') {
      for (const { wishes } of [potential, ...sessionsOf(call.state, potential.public_id)]) {
        wishes.instant_tax_credit_interested = request.instant_tax_credit_interested;
      }
      return { data: toPotential(potential, call.state) };
    }
    if (!isWaiting(potential)) {
      throw invalid(
        text('Cette demande ne peut plus être modifiée', 'This request can no longer be changed'),
      );
    }
    const wishes = readWishes(request, signedIn(call), potential.wishes);
    checkRequest(wishes, call.state, potential.wishes);
    const proWishes = readProWishes(request);
    potential.wishes = wishes;
    if (proWishes.length > 0) potential.proWishes = proWishes;
    return { data: toPotential(potential, call.state) };
  },
};
