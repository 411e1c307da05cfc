import { now } from '../clock.ts';
import { addMessage } from '../conversations.ts';
import { text } from '../http/text.ts';
import { grantRecurrentMembership } from '../membership.ts';
import type { Memory } from '../memory.ts';
import { newId } from '../newId.ts';
import { findPros, isFree } from '../pros.ts';
import { findPro, type Pro } from '../records/pros.ts';
import { planSessions } from './planSessions.ts';
import type { BookingDetails, Order, Potential } from './records.ts';
import { isRecurringCleaning } from './stages.ts';

const WANTED = ['only', 'if_possible'];

/** Prefers the pros that the customer chose. If the choice is "only", returns no other pro. Never returns an excluded pro. */
export const choosePro = ({ details, proChoices, switchedToOtherPros }: Potential): Pro | undefined => {
  const { country_code: country, universe, pro_gender: gender, appointment } = details;
  const choiceFor = (pro: Pro) => {
    const found = proChoices.find((choice) => choice.pro === pro.public_id);
    return found?.isTooLate ? 'except' : (found?.choice ?? 'dont_care');
  };
  const candidates = findPros({ country, universe, gender }).filter((pro) =>
    appointment ? isFree(pro, appointment) : pro.status === 'valid',
  );
  const wanted = candidates.find((pro) => WANTED.includes(choiceFor(pro)));
  const isExclusive = !switchedToOtherPros && proChoices.some(({ choice }) => choice === 'only');
  if (wanted || isExclusive) return wanted;
  return candidates.find((pro) => choiceFor(pro) === 'dont_care');
};

export const createOrder = (
  { public_id, customer }: Potential,
  pro: string,
  details: BookingDetails,
): Order => ({
  public_id: newId('order'),
  customer,
  potential: public_id,
  stage: 'Accepted',
  pro,
  details: { ...details, other_disponibilities: [] },
  pro_late: false,
  tip_amount: 0,
  cancellation_fees: 0,
  change: null,
  isReviewed: false,
});

/** Turns the request into orders, one for each session, and announces them in the conversation. */
export const acceptPotential = (
  state: Pick<Memory, 'orders' | 'accounts' | 'messages'>,
  potential: Potential,
  pro: string,
  appointment = potential.details.appointment,
  acceptedAt = now(potential.details.country_code),
) => {
  potential.details = { ...potential.details, appointment };
  const orders = planSessions(potential).map((session) => createOrder(potential, pro, session));
  potential.stage = 'Accepted';
  potential.counterProposals = [];
  state.orders.push(...orders);
  const name = findPro(pro)?.first_name;
  addMessage(
    state,
    { potential: potential.public_id, details: potential.details },
    {
      category: 'information',
      title: text('Rendez-vous confirmé', 'Appointment confirmed'),
      content: text(`${name} a accepté votre demande.`, `${name} accepted your request.`),
      emitted_at: acceptedAt,
    },
  );
  if (isRecurringCleaning(potential.details)) {
    grantRecurrentMembership(state.accounts.get(potential.customer));
  }
  return orders;
};
