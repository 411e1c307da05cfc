/*
 * Builds the API's view of one session from the stored order, its request and the other sessions
 * of that request. It only reads the state: stage, clock and sibling sessions decide on each call
 * which actions the customer is offered. The result is assembled by spreading, so later fields
 * override earlier ones and their order matters.
 */
import type { OrderRecord, Serialized } from '@tolvik/common/bookings/types';
import { addTime, now } from '../clock.ts';
import { type Multilingual, sandboxUrl } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { pick } from '../pick.ts';
import { findPro } from '../records/pros.ts';
import { findPotential } from './find.ts';
import { isPaidByTheHour } from './paidByTheHour.ts';
import { usualDate } from './planSessions.ts';
import type { Order, Potential } from './records.ts';
import {
  awaitsDebit,
  isAccepted,
  isRecurring,
  isRecurringChildcare,
  isRecurringCleaning,
  sessionsOf,
  upcomingSessionsOf,
} from './stages.ts';
import { toBookedPro } from './toBookedPro.ts';
import { endOf, toBookingFields, toProChoices } from './toPotential.ts';

/**
 * Turned into minutes where it is used, because addTime takes only days and minutes.
 */
const CHANGE_NOTICE_HOURS = 2;
/**
 * Counted from the end of the session, not from its start.
 */
const TIP_HOURS = 24;

/** The pro needs time to answer before the appointment. */
export const mayBeChanged = (order: Order) =>
  isAccepted(order) &&
  !order.change &&
  addTime(now(order.details.country_code), { minutes: CHANGE_NOTICE_HOURS * 60 }) <
    (order.details.appointment ?? '');

/** The customer can give one tip, soon after the session. */
export const mayBeTipped = (order: Order) => {
  // Null without an appointment, which rules out a tip. A session that ends at noon accepts a tip
  // until just before noon the next day, because the comparison is strict.
  const end = endOf(order.details);
  return (
    order.stage === 'Done' &&
    !order.details.free_meeting &&
    order.tip_amount === 0 &&
    end !== null &&
    now(order.details.country_code) < addTime(end, { minutes: TIP_HOURS * 60 })
  );
};

/**
 * Tries the usual dates from index 0 and returns the first that lies after now; a date equal to
 * now counts as past. The loop ends only because later indexes give later dates.
 */
const findNextUsualDate = ({ details }: Potential) => {
  let index = 0;
  while (usualDate(details, index) <= now(details.country_code)) index += 1;
  return usualDate(details, index);
};

/**
 * One-off bookings and free meetings get an empty list and no next appointment. For the others,
 * only accepted sessions are listed, so finished and cancelled ones drop out, and only regular
 * cleaning gets a next usual date.
 */
const describeSessions = (order: Order, state: Memory) => {
  if (!isRecurring(order.details) || order.details.free_meeting) return { recurrence_orders: [] };
  const upcoming = upcomingSessionsOf(state, order.potential);
  return {
    recurrence_orders: upcoming.map(({ public_id, details }) => ({
      public_id,
      appointment: details.appointment ?? '',
      duration: details.duration ?? 0,
      total_price: details.total_price,
      total_price_after_itc: details.total_price_after_itc ?? details.total_price,
    })),
    recurrence_next_appointment: isRecurringCleaning(order.details)
      ? findNextUsualDate(findPotential(state, order.potential))
      : undefined,
  };
};

/** Customers pay for a week of regular childcare, although each session is an order. */
const pricesPerWeek = ({ details }: Order, potential: Potential) =>
  isRecurringChildcare(details) ? pick(potential.details, ['total_price', 'total_price_after_itc']) : {};

/** The order in the format of the API. */
export const toOrder = (order: Order, state: Memory): Multilingual<Serialized<OrderRecord>> => {
  // Prices are settled in three steps. The session's own price comes first, the request's price
  // replaces it for regular childcare, and the fee replaces total_price if the session is
  // cancelled. A childcare session of 4000 in a week of 12000 shows 12000, or 1500 once it is
  // cancelled with a fee of 1500.
  const { details, stage } = order;
  const potential = findPotential(state, order.potential);
  // Sessions of all stages are needed here, because the two flags about the request look for
  // finished ones, even if this order is still to come.
  const sessions = sessionsOf(state, order.potential);
  const pro = findPro(order.pro);
  return {
    ...toBookingFields(details, potential, state),
    ...describeSessions(order, state),
    type: 'order',
    public_id: order.public_id,
    stage,
    ...pricesPerWeek(order, potential),
    // For a cancelled session, the customer only pays the fee.
    ...(stage === 'Cancelled' && { total_price: order.cancellation_fees }),
    potential_public_id: order.potential,
    potential: {
      created_at: potential.created_at,
      has_delivered_orders: sessions.some((session) => session.stage === 'Done'),
      has_not_debited_orders: sessions.some(awaitsDebit),
    },
    pro: pro && toBookedPro(pro, details.universe),
    pro_choices: toProChoices(potential),
    change_request_possible: mayBeChanged(order),
    pending_change_request: isAccepted(order) && order.change !== null,
    can_change_pro: isPaidByTheHour(details) && isAccepted(order),
    pro_late: order.pro_late,
    can_be_tipped: mayBeTipped(order),
    tip_amount: order.tip_amount,
    sat_survey_url:
      stage === 'Done' && !order.isReviewed ? sandboxUrl(`/pages/survey?order=${order.public_id}`) : null,
    cancellation_fees: order.cancellation_fees,
    invoices: stage === 'Done',
  };
};
