/*
 * Simulates what pros, banks and the passing of time do to a booked session. Each event finds the
 * order by its id, changes it in the shared state and returns the push notifications, or an empty
 * list if the phone receives none. The clock is never moved: to make a session late, near or over,
 * its appointment is shifted relative to now. Details are replaced by a new object instead of
 * being edited in place.
 */
import type { NotificationCategory } from '@tolvik/common/inAppNotification';
import { createOrder } from '../bookings/acceptPotential.ts';
import { findOrder, findPotential } from '../bookings/find.ts';
import { findOtherTimes } from '../bookings/otherTimes.ts';
import { planChildcare, planCleanings } from '../bookings/planSessions.ts';
import { surchargeOf } from '../bookings/price.ts';
import type { Order } from '../bookings/records.ts';
import { isAccepted, upcomingSessionsOf } from '../bookings/stages.ts';
import { endOf } from '../bookings/toPotential.ts';
import { addTime, nextHalfHour, now } from '../clock.ts';
import { addMessage } from '../conversations.ts';
import { sandboxUrl, type Text, text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { markNotificationsDone, notify } from '../notifications.ts';
import { findPro } from '../records/pros.ts';
import { jobTitle } from '../records/titles.ts';
import { push } from './push.ts';

const LATE_BY_MINUTES = 10;

/**
 * Empty if the pro has no record, so that texts with the name can still be built.
 */
const nameOfPro = ({ pro }: Order) => findPro(pro)?.first_name ?? '';

/** What happens to a session: the actions of pros and banks, and the passing of time. */
export const sessionEvents = (state: Memory) => {
  // Ties the notification to the public id of the order, the same id that finish uses to mark
  // notifications as done.
  const notifyCustomer = (
    order: Order,
    category: NotificationCategory,
    names: Record<string, string | Text> = {},
  ) =>
    notify(state, {
      customer: order.customer,
      category,
      content_interpolations: names,
      object: { public_id: order.public_id, type: 'order' },
      url: sandboxUrl('/pages/booking'),
    });

  /** Moves the start of a session to that many minutes ago. A negative number moves it into the future. */
  const startMinutesAgo = (order: Order, minutes: number) => {
    // The sign is reversed: 10 gives ten minutes before now, and -300 gives five hours after now.
    const appointment = addTime(now(order.details.country_code), { minutes: -minutes });
    order.details = { ...order.details, appointment };
  };

  /** Moves a session to the last 24 hours. If possible, to a time that costs the same: the price then still adds up. */
  const moveIntoThePast = (order: Order) => {
    const { country_code, duration } = order.details;
    // Gives a start on the half hour whose session is already over. At 14:10, a session of 60
    // minutes is set to 14:30 minus 90 minutes, which is 13:00, and ends at 14:00. The extra 30
    // minutes make up for the rounding up.
    const latest = addTime(nextHalfHour(now(country_code)), { minutes: -30 - (duration ?? 0) });
    // Candidates go back in half-hour steps from the latest start, the last one being 45 × 30 =
    // 1350 minutes, or 22.5 hours, earlier.
    const sessions = Array.from({ length: 46 }, (_, index) => ({
      ...order.details,
      appointment: addTime(latest, { minutes: -30 * index }),
    }));
    const surcharge = surchargeOf(order.details);
    // The first match is the most recent one. If an hourly paid evening session of 60 minutes has
    // a surcharge of 500 and it is 14:10 on an ordinary weekday, the search goes back from 13:00
    // to 07:30, the first start before 08:00. Without a match, the latest start is used although
    // the surcharge differs.
    order.details = sessions.find((session) => surchargeOf(session) === surcharge) ?? {
      ...order.details,
      appointment: latest,
    };
  };

  // Closes the session in the given stage and settles the notifications about it, which no longer
  // need an answer.
  const finish = (order: Order, stage: Order['stage']) => {
    order.stage = stage;
    markNotificationsDone(state, order.public_id);
  };

  return {
    /** Moves the start to ten minutes ago, so that the customer can report the delay. */
    proIsLate(id: string) {
      const order = findOrder(state, id);
      startMinutesAgo(order, LATE_BY_MINUTES);
      return [push('order', 'preparation_message', order)];
    },

    /** Moves the start to a few hours from now, when a cancellation costs a fee. */
    sessionIsNear(id: string, hours = '5') {
      // The hours arrive as text: '5' becomes -300 minutes, which is five hours ahead.
      startMinutesAgo(findOrder(state, id), -60 * Number(hours));
      return [];
    },

    /** After the free meeting of regular childcare, this also creates the childcare sessions. */
    sessionEnds(id: string) {
      const order = findOrder(state, id);
      // A session that is already over keeps its time. Without an appointment the end counts as an
      // empty string, which sorts before any time, so nothing is moved.
      if ((endOf(order.details) ?? '') > now(order.details.country_code)) {
        moveIntoThePast(order);
      }
      finish(order, 'Done');
      if (order.details.free_meeting) {
        const potential = findPotential(state, order.potential);
        // The pro of the free meeting also gets the childcare sessions, one order for each planned
        // set of details.
        state.orders.push(
          ...planChildcare(potential.details).map((details) => createOrder(potential, order.pro, details)),
        );
        // Returns early, because a free meeting cannot be tipped and so gets neither the
        // notification nor the push about a tip.
        return [push('order', 'customer_survey', order)];
      }
      notifyCustomer(order, 'order_tip', { pro_first_name: nameOfPro(order) });
      return [push('order', 'customer_survey', order), push('order', 'user_tip', order)];
    },

    /** The customer answers the survey. */
    sessionIsRated(id: string, rate = '5') {
      const order = findOrder(state, id);
      // The order is marked even if the customer has no account; the rate is kept only on the
      // account.
      order.isReviewed = true;
      const account = state.accounts.get(order.customer);
      if (account) account.user.last_order_review = { order_id: id, tolvik_rate: Number(rate) };
      return [];
    },

    proCancels(id: string) {
      const order = findOrder(state, id);
      finish(order, 'Pro Cancellation');
      const { proChoices } = findPotential(state, order.potential);
      // Only a customer who insisted on one pro gets an in-app notification. The push is sent in
      // either case.
      if (proChoices.some(({ choice }) => choice === 'only')) {
        notifyCustomer(order, 'order_exclusive_pro_cancellation', { pro_name: nameOfPro(order) });
      }
      return [push('order', 'pro_cancellation', order)];
    },

    proDoesNotCome(id: string) {
      finish(findOrder(state, id), 'Not Honored');
      return [];
    },

    proWrites(id: string, content?: string) {
      const order = findOrder(state, id);
      // A given content is stored as one string for both languages, while the default greeting has
      // a version for each.
      addMessage(state, order, {
        category: 'pro_to_user',
        content: content ?? text('Bonjour, à bientôt !', 'Hello, see you soon!'),
      });
      return [push('order', 'new_message', order)];
    },

    proAcceptsChange(id: string) {
      const order = findOrder(state, id);
      const { change } = order;
      // Without a pending change, or once the session is no longer accepted, nothing is altered
      // and no push is sent.
      if (!change || !isAccepted(order)) return [];
      const details = { ...change.details, other_disponibilities: [] };
      if (change.isForAll) {
        // The request must take over the new details first, because the sessions are planned from
        // it. Object.assign updates the stored request and returns that same object.
        const potential = Object.assign(findPotential(state, order.potential), { details });
        const sessions = upcomingSessionsOf(state, order.potential);
        // Plans as many sessions as are still to come and hands them out by index. The upcoming
        // sessions are in chronological order, so the earliest takes the first planned details;
        // finished ones stay as they are.
        const planned = planCleanings(potential, sessions.length);
        for (const [index, session] of sessions.entries())
          Object.assign(session, { details: planned[index] });
      } else {
        // Changes this session only; the request and the other sessions keep their details.
        order.details = details;
      }
      // Ends the pending state that toOrder reports. Since mayBeChanged requires that no change is
      // pending, the customer can then ask for another one.
      order.change = null;
      const name = nameOfPro(order);
      addMessage(state, order, {
        category: 'information',
        title: text('Modification acceptée', 'Change accepted'),
        content: text(`${name} a accepté votre modification.`, `${name} accepted your change.`),
      });
      return [push('order', 'order_change_request_accepted', order)];
    },

    /** The appointment stays as it was. */
    proRefusesChange(id: string) {
      const order = findOrder(state, id);
      order.change = null;
      addMessage(state, order, {
        category: 'pro_to_user',
        content: text(
          'Ce changement ne me convient pas. Gardons notre rendez-vous tel quel !',
          'This change does not suit me. Let us keep our appointment as it is!',
        ),
      });
      return [push('order', 'new_message', order)];
    },

    /** Moves the session to a later time. */
    proChangesBooking(id: string) {
      const order = findOrder(state, id);
      if (!isAccepted(order)) return [];
      // Takes the first of the other times. If there are none, the default keeps the current
      // appointment.
      const [appointment = order.details.appointment] = findOtherTimes(order.details);
      order.details = { ...order.details, appointment };
      // The fallback gender applies only if the pro has no record, since the title needs one.
      const { fr, en } = jobTitle(order.details.universe, findPro(order.pro)?.gender ?? 'woman');
      notifyCustomer(order, 'order_pro_change_applied', {
        pro_title: text(fr.toLowerCase(), en.toLowerCase()),
        pro_name: nameOfPro(order),
      });
      return [push('order', 'pro_change_applied', order)];
    },

    debitFails(id: string) {
      const order = findOrder(state, id);
      // Only informs the customer: the stage and price of the session stay the same.
      notifyCustomer(order, 'order_debit_failed');
      return [push('order', 'debit_failed', order)];
    },

    preauthorizationFails(id: string) {
      const order = findOrder(state, id);
      notifyCustomer(order, 'order_debit_preauthorization_failed');
      return [push('order', 'debit_preauthorization_failed', order)];
    },
  };
};
