/*
 * Lists the times that pros offer for a request, and lets the customer accept one or refuse the
 * offer. Accepting turns the request into orders through acceptPotential; refusing removes the
 * offer and can also cancel the request or change what it still looks for. Both answers go through
 * offerInPath, so an offer can be answered only while its request is waiting.
 */
import type { CounterProposal } from '@tolvik/common/bookings/types';
import { acceptPotential } from '../bookings/acceptPotential.ts';
import { ownPotentials, potentialInPath } from '../bookings/find.ts';
import { isWaiting } from '../bookings/stages.ts';
import { toProProfile } from '../bookings/toBookedPro.ts';
import { getBodyFields, getBodyObject } from '../http/body.ts';
import { type Call, type Handlers, HttpError, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';
import { markNotificationsDone } from '../notifications.ts';
import { findPro } from '../records/pros.ts';

/** The counter-proposal whose id is in the path, and the request that it belongs to. */
const offerInPath = (call: Call) => {
  // The path holds the id of the offer alone, so the customer's waiting requests are searched for
  // it. An unknown id and an offer on a request that no longer waits get the same 404.
  for (const potential of ownPotentials(call).filter(isWaiting)) {
    const offer = potential.counterProposals.find(({ public_id }) => public_id === call.params.id);
    if (offer) return { potential, offer };
  }
  throw new HttpError(404, {
    errors: [text('Cette proposition n’est plus disponible', 'This offer is no longer available')],
  });
};

/**
 * An offer whose pro is not found is left out of the list.
 */
export const counterProposals: Handlers = {
  'GET /customer/potentials/:id/counter_proposals': (call): { data: CounterProposal[] } => ({
    data: potentialInPath(call).counterProposals.flatMap(({ pro, ...offer }) => {
      const found = findPro(pro);
      return found ? [{ ...offer, pro: toProProfile(found) }] : [];
    }),
  }),

  'PUT /customer/counter_proposals/:id/accept': (call) => {
    const { potential, offer } = offerInPath(call);
    const { appointment } = getBodyFields(call);
    // The time must be the very string that was offered: the same moment written in another format
    // is refused.
    const accepted = offer.appointments.find((offered) => offered === appointment);
    if (!accepted) {
      throw invalid(text('Choisissez un des créneaux', 'Choose one of the times'));
    }
    const orders = acceptPotential(call.state, potential, offer.pro, accepted);
    markNotificationsDone(call.state, potential.public_id);
    return { data: { orders: orders.map(({ public_id }) => ({ public_id, type: 'order' })) } };
  },

  'PUT /customer/counter_proposals/:id/refuse': (call) => {
    const { potential, offer } = offerInPath(call);
    const { option, counter_proposal_auto } = getBodyObject(call, 'proposal');
    // Done before the count below, which must no longer include this offer.
    potential.counterProposals = potential.counterProposals.filter((other) => other !== offer);
    // Only matters if the customer wanted a single pro: otherwise the search includes other pros anyway.
    if (option === 'accept_other_pros' && potential.proChoices.some(({ choice }) => choice === 'only'))
      potential.switchedToOtherPros = true;
    if (option === 'cancel') potential.stage = 'Cancelled';
    // Only an explicit false changes this; a missing field leaves the request as it was.
    if (counter_proposal_auto === false) potential.wantsOtherTimes = false;
    // With two offers, refusing one leaves the notifications open, as the other still needs an
    // answer. They are done once no offer is left or the request has stopped waiting.
    if (potential.counterProposals.length === 0 || !isWaiting(potential)) {
      markNotificationsDone(call.state, potential.public_id);
    }
    return {};
  },
};
