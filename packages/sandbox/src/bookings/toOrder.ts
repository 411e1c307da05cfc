import type { OrderRecord, Serialized } from '@tolvik/common/bookings/types';
import { later, now } from '../clock.ts';
import { local, type Worded } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { findPro } from '../records/pros.ts';
import { findPotential } from './find.ts';
import { isPaidByTheHour } from './paidByTheHour.ts';
import type { Order } from './records.ts';
import { awaitsDebit, isAccepted, isRecurring, sessionsOf, upcomingSessionsOf } from './stages.ts';
import { toBookedPro } from './toBookedPro.ts';
import { describeProWishes, describeWishes, endOf } from './toPotential.ts';

const CHANGE_NOTICE_HOURS = 2;
const TIP_HOURS = 24;

/** The pro needs some time to answer. */
export const mayBeChanged = (order: Order) =>
  isAccepted(order) &&
  !order.change &&
  later(now(order.wishes.country_code), { minutes: CHANGE_NOTICE_HOURS * 60 }) <
    (order.wishes.appointment ?? '');

/** Once, up to a day after the session. */
export const mayBeTipped = (order: Order) => {
  const end = endOf(order.wishes);
  return (
    order.stage === 'Done' &&
    !order.wishes.free_meeting &&
    order.tip_amount === 0 &&
    end !== null &&
    now(order.wishes.country_code) < later(end, { minutes: TIP_HOURS * 60 })
  );
};

const describeSessions = (order: Order, state: Memory) => {
  if (!isRecurring(order.wishes) || order.wishes.free_meeting) return { recurrence_orders: [] };
  const upcoming = upcomingSessionsOf(state, order.potential);
  return {
    recurrence_orders: upcoming.map(({ public_id, wishes }) => ({
      public_id,
      appointment: wishes.appointment ?? '',
      duration: wishes.duration ?? 0,
      total_price: wishes.total_price,
      total_price_after_itc: wishes.total_price_after_itc ?? wishes.total_price,
    })),
    recurrence_next_appointment: upcoming.find((other) => other !== order)?.wishes.appointment,
  };
};

/** The session as the app reads it. */
export const toOrder = (order: Order, state: Memory): Worded<Serialized<OrderRecord>> => {
  const { wishes, stage } = order;
  const potential = findPotential(state, order.potential);
  const sessions = sessionsOf(state, order.potential);
  const pro = findPro(order.pro);
  return {
    ...describeWishes(wishes, potential, state),
    ...describeSessions(order, state),
    type: 'order',
    public_id: order.public_id,
    stage,
    // Only the fee is left to pay of what was called off.
    total_price: stage === 'Cancelled' ? order.cancellation_fees : wishes.total_price,
    potential_public_id: order.potential,
    potential: {
      created_at: potential.created_at,
      has_delivered_orders: sessions.some((session) => session.stage === 'Done'),
      has_not_debited_orders: sessions.some(awaitsDebit),
    },
    pro: pro && toBookedPro(pro, wishes.universe),
    pro_choices: describeProWishes(potential),
    change_request_possible: mayBeChanged(order),
    pending_change_request: order.change !== null,
    can_change_pro: isPaidByTheHour(wishes) && isAccepted(order),
    pro_late: order.pro_late,
    can_be_tipped: mayBeTipped(order),
    tip_amount: order.tip_amount,
    sat_survey_url: stage === 'Done' && !order.isReviewed ? local('/pages/survey') : null,
    cancellation_fees: order.cancellation_fees,
    invoices: stage === 'Done',
  };
};
