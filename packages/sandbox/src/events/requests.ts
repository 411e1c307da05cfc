/*
 * Simulates the answers of pros, or their silence, for a request that is still waiting. Each event
 * looks up the request, refuses if its stage no longer allows the event, changes the shared state
 * and returns the push notifications. The refusals come before the changes, so a refused event
 * leaves the request as it was.
 */
import { acceptPotential, choosePro } from '../bookings/acceptPotential.ts';
import { findPotential } from '../bookings/find.ts';
import { findOtherTimes } from '../bookings/otherTimes.ts';
import type { Potential } from '../bookings/records.ts';
import { isWaiting, sessionsOf } from '../bookings/stages.ts';
import { HttpError } from '../http/response.ts';
import type { Memory } from '../memory.ts';
import { newId } from '../newId.ts';
import { markNotificationsDone, notify } from '../notifications.ts';
import { findPros } from '../pros.ts';
import { findPro, type Pro } from '../records/pros.ts';
import { push } from './push.ts';

/**
 * Returns the error instead of throwing it: with a visible throw at the call, TypeScript knows
 * that the checked value exists afterwards.
 */
const refuse = (error: string) => new HttpError(409, { error });

const about = ({ public_id }: Potential) => ({ public_id, type: 'potential' as const });

/** What happens to a request while it waits for a pro. */
export const requestEvents = (state: Memory) => {
  // Guards each event below. Once noProIsFound has set the stage to 'No Pros', for example, a
  // further event gets a 409.
  const waiting = (id: string) => {
    const potential = findPotential(state, id);
    if (!isWaiting(potential)) throw refuse(`${id} does not wait for a pro: ${potential.stage}`);
    return potential;
  };

  // Ignores what the customer chose and skips only the pros who were marked as too late.
  const findAnyPro = ({ details, proChoices }: Potential): Pro => {
    const pro = findPros({ country: details.country_code, universe: details.universe }).find(
      ({ public_id }) => !proChoices.some((choice) => choice.isTooLate && choice.pro === public_id),
    );
    if (!pro) throw refuse('No pro offers this service');
    return pro;
  };

  return {
    /** If the request already has sessions, the customer changed the pro: the push then announces a replacement. */
    proAccepts(id: string) {
      const potential = waiting(id);
      const pro = choosePro(potential);
      if (!pro) throw refuse('No pro whom the customer accepts is free at that time');
      // Read before the request is accepted, so that newly created sessions cannot pass for
      // earlier ones.
      const isReplacement = sessionsOf(state, id).length > 0;
      // Accepting may yield several sessions; only the first one is announced.
      const [order] = acceptPotential(state, potential, pro.public_id);
      markNotificationsDone(state, id);
      if (!order) return [];
      return [push('order', isReplacement ? 'order_pro_replacement' : 'confirmed', order)];
    },

    noProIsFound(id: string) {
      const potential = waiting(id);
      potential.stage = 'No Pros';
      markNotificationsDone(state, id);
      return [push('potential', 'no_pros', potential)];
    },

    proOffersOtherTimes(id: string, comment?: string) {
      const potential = waiting(id);
      if (!potential.wantsOtherTimes) throw refuse('The customer does not accept other times');
      // Pros with an earlier offer are excluded in a copy of the request, so the customer's stored
      // choices stay untouched. If nobody is left, findAnyPro decides, and it may return a pro who
      // has already made an offer.
      const earlier = potential.counterProposals.map(({ pro }) => ({ pro, choice: 'except' as const }));
      const pro =
        choosePro({ ...potential, proChoices: [...potential.proChoices, ...earlier] }) ??
        findAnyPro(potential);
      if (!potential.details.appointment) throw refuse('This request has no appointment');
      // 'Proposed' still counts as waiting, so more offers, an acceptance or an expiry can follow.
      potential.stage = 'Proposed';
      potential.counterProposals.push({
        public_id: newId('offer'),
        pro: pro.public_id,
        appointments: findOtherTimes(potential.details),
        comment: comment ?? null,
      });
      // Replaces the notification about earlier offers.
      markNotificationsDone(state, id);
      // The new offer is already in the list: the first one gives a length of 1 and the singular
      // category, the second one the plural.
      notify(state, {
        customer: potential.customer,
        category: potential.counterProposals.length > 1 ? 'counter_proposals' : 'counter_proposal',
        content_interpolations: { first_name: pro.first_name },
        object: about(potential),
        action_required: true,
      });
      return [push('potential', 'new_counter_proposal', potential)];
    },

    offersExpire(id: string) {
      const potential = waiting(id);
      // Only the offers go. The stage is not touched, so the request keeps waiting for a pro.
      potential.counterProposals = [];
      markNotificationsDone(state, id);
      return [push('potential', 'counter_proposal_expired', potential)];
    },

    onlyProDoesNotAnswer(id: string) {
      const potential = waiting(id);
      const wanted = potential.proChoices.find(({ choice }) => choice === 'only');
      if (!wanted) throw refuse('The customer accepts any pro');
      // Set on the stored choice itself, so findAnyPro passes over this pro from now on.
      wanted.isTooLate = true;
      notify(state, {
        customer: potential.customer,
        category: 'proposal_exclusive_pro_no_response',
        content_interpolations: { first_name: findPro(wanted.pro)?.first_name ?? '' },
        object: about(potential),
        action_required: true,
      });
      return [push('potential', 'exclusive_pro_no_response', potential)];
    },
  };
};
