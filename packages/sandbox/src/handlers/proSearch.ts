/*
 * Widens or restarts the search for a pro on an existing booking. Two routes start a new search,
 * one of them after changing the wanted gender, while the third only records that other pros are
 * welcome too. All three answer with the updated potential, so the app can redraw it at once.
 */
import { lookForAnotherPro } from '../bookings/changePro.ts';
import { potentialInPath } from '../bookings/find.ts';
import type { Potential } from '../bookings/records.ts';
import { toPotential } from '../bookings/toPotential.ts';
import { getBodyFields } from '../http/body.ts';
import { type Call, type Handlers, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';
import { markNotificationsDone } from '../notifications.ts';

const searchAgain = (call: Call, potential: Potential) => {
  lookForAnotherPro(call.state, potential);
  return { data: toPotential(potential, call.state) };
};

/** Searches for another pro, or for more pros. */
export const proSearch: Handlers = {
  'PUT /customer/potentials/:id/find_new_pro': (call) => searchAgain(call, potentialInPath(call)),

  'PUT /customer/potentials/:id/pro_gender': (call) => {
    const potential = potentialInPath(call);
    const { pro_gender } = getBodyFields(call);
    // `dont_care` is a choice of its own, so a missing value is refused and not read as no
    // preference.
    if (pro_gender !== 'man' && pro_gender !== 'woman' && pro_gender !== 'dont_care') {
      throw invalid(text('Choisissez un homme ou une femme', 'Choose a man or a woman'));
    }
    // Set before the new search starts, so that the search already sees the new wish.
    potential.details = { ...potential.details, pro_gender };
    return searchAgain(call, potential);
  },

  'PUT /customer/potentials/:id/exclusive_accept_other_pros': (call) => {
    const potential = potentialInPath(call);
    potential.switchedToOtherPros = true;
    // The customer has answered, so the notifications about this booking are settled.
    markNotificationsDone(call.state, potential.public_id);
    return { data: toPotential(potential, call.state) };
  },
};
