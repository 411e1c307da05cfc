import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import { later } from '../clock.ts';
import type { Worded } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { toProAccount } from '../pros.ts';
import { findPro } from '../records/pros.ts';
import type { Potential, Wishes } from './records.ts';
import { cleaningWithOptions } from './services.ts';
import { isWaiting } from './stages.ts';

export const endOf = ({ appointment, duration }: Wishes) =>
  appointment ? later(appointment, { minutes: duration ?? 0 }) : null;

/** What requests and orders tell alike. */
export const describeWishes = (wishes: Wishes, { customer, created_at }: Potential, { accounts }: Memory) => {
  const account = accounts.get(customer);
  return {
    ...wishes,
    ends_at: endOf(wishes),
    prestations_with_options: cleaningWithOptions(wishes, created_at),
    user: {
      tolvik_care_pairing_initialized: Boolean(account?.user.tolvik_care_pairing_initialized),
      tolvik_care_pairing_done: Boolean(account?.hasTaxCredit),
    },
  };
};

/** Once others are asked too, nobody is wanted alone. */
export const describeProWishes = ({ proWishes, switchedToOtherPros }: Potential) =>
  proWishes.flatMap(({ pro, choice: wish }) => {
    const found = findPro(pro);
    const choice = switchedToOtherPros && wish === 'only' ? 'if_possible' : wish;
    return found ? [{ pro: toProAccount(found), choice }] : [];
  });

/** The request as the app reads it. */
export const toPotential = (potential: Potential, state: Memory): Worded<Serialized<PotentialRecord>> => ({
  ...describeWishes(potential.wishes, potential, state),
  type: 'potential',
  public_id: potential.public_id,
  stage: potential.stage,
  created_at: potential.created_at,
  no_pro_time: potential.no_pro_time,
  pro_choices: describeProWishes(potential),
  change_possible: isWaiting(potential),
  switched_to_preferred_pro_choice: potential.switchedToOtherPros,
});
