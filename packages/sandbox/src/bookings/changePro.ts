import type { Memory } from '../memory.ts';
import { searchEnd } from './openPotential.ts';
import type { Potential } from './records.ts';
import { upcomingSessionsOf } from './stages.ts';

/** The sessions with the present pro are off, and the request waits for another one. */
export const lookForAnotherPro = (state: Memory, potential: Potential) => {
  const upcoming = upcomingSessionsOf(state, potential.public_id);
  for (const order of upcoming) {
    order.stage = 'Cancelled';
    potential.proWishes = [
      ...potential.proWishes.filter(({ pro }) => pro !== order.pro),
      { pro: order.pro, choice: 'except' },
    ];
  }
  const appointment = upcoming[0]?.wishes.appointment ?? potential.wishes.appointment;
  potential.wishes = { ...potential.wishes, appointment };
  potential.stage = 'Received';
  potential.no_pro_time = searchEnd(potential.wishes);
};
