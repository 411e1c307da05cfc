import type { Memory } from '../memory.ts';
import { searchEnd } from './createPotential.ts';
import { pricedOn } from './price.ts';
import type { Potential } from './records.ts';
import { upcomingSessionsOf } from './stages.ts';

/** Cancels the sessions with the present pro, excludes that pro, and opens the request again. */
export const lookForAnotherPro = (state: Memory, potential: Potential) => {
  const upcoming = upcomingSessionsOf(state, potential.public_id);
  for (const order of upcoming) {
    order.stage = 'Cancelled';
    potential.proChoices = [
      ...potential.proChoices.filter(({ pro }) => pro !== order.pro),
      { pro: order.pro, choice: 'except' },
    ];
  }
  const next = upcoming[0]?.details;
  // The next session may have another price than the first one: without the promotion code, or on a holiday.
  if (next && potential.details.appointment) {
    const { appointment, promotion } = next;
    potential.details = pricedOn({ ...potential.details, appointment, promotion }, potential.created_at);
  }
  potential.stage = 'Received';
  potential.no_pro_time = searchEnd(potential.details);
};
