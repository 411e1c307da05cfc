/*
 * Builds a booking request and stores it, in two separate steps. `createPotential` only makes the
 * object, with `searchEnd` setting its `no_pro_time`; it becomes part of the state when it is
 * passed to `publish`, which also writes the customer's message. `readProChoices` prepares the pro
 * choices that `createPotential` takes.
 */
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { addTime, nextHalfHour, now } from '../clock.ts';
import { addMessage } from '../conversations.ts';
import { text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { newId } from '../newId.ts';
import { PROS } from '../records/pros.ts';
import type { BookingDetails, Potential, ProChoice } from './records.ts';

const SEARCH_HOURS = 24;

/** When the search for a pro ends: at the latest halfway to the appointment. */
export const searchEnd = ({ country_code, appointment }: BookingDetails) => {
  const start = now(country_code);
  // Without an appointment the time left is infinite, so the 24-hour limit applies. An appointment
  // 10 hours away leaves 600 minutes, and the search gets 300 of them before `nextHalfHour`
  // adjusts the end.
  const minutesLeft = appointment ? (Date.parse(appointment) - Date.parse(start)) / 60_000 : Infinity;
  return nextHalfHour(addTime(start, { minutes: Math.min(SEARCH_HOURS * 60, minutesLeft / 2) }));
};

export const readProChoices = ({ pro_choices_attributes = [] }: Partial<PotentialRequest>): ProChoice[] =>
  pro_choices_attributes.flatMap(({ pro_account_id, choice }) => {
    // The request names a pro by account id, but the choice is stored with the public id. Unknown
    // pros are dropped without an error.
    const pro = PROS.find(({ id }) => id === pro_account_id);
    return pro ? [{ pro: pro.public_id, choice }] : [];
  });

/** Saves the request, so that pros can accept it, and writes a first message to the customer. */
export const publish = (state: Memory, potential: Potential) => {
  // The object itself is stored, not a copy, so later changes to the returned potential also
  // change the state.
  state.potentials.push(potential);
  addMessage(
    state,
    { potential: potential.public_id, details: potential.details },
    {
      category: 'information',
      title: text('Demande enregistrée', 'Request registered'),
      content: text('Nous cherchons votre pro.', 'We are looking for your pro.'),
      emitted_at: potential.created_at,
    },
  );
  return potential;
};

export const createPotential = (
  customer: string,
  details: BookingDetails,
  proChoices: ProChoice[] = [],
): Potential => ({
  public_id: newId('potential'),
  customer,
  stage: 'Received',
  created_at: now(details.country_code),
  no_pro_time: searchEnd(details),
  details,
  proChoices,
  switchedToOtherPros: false,
  wantsOtherTimes: true,
  counterProposals: [],
  pauses: [],
});
