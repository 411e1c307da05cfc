import { addTime, now } from '../clock.ts';
import { endRecurrentMembership } from '../membership.ts';
import type { Memory } from '../memory.ts';
import type { Order } from './records.ts';
import { isAccepted, isRecurringCleaning, upcomingSessionsOf } from './stages.ts';
import { endOf } from './toPotential.ts';

/** Until so many hours before the appointment a cancellation costs a share of the price, up to a maximum in cents. */
const FEES = [
  { hoursBefore: 24, share: 0, most: 0 },
  { hoursBefore: 8, share: 1, most: 500 },
  { hoursBefore: 4, share: 1, most: 1000 },
  { hoursBefore: 2, share: 0.5, most: 2000 },
  { hoursBefore: 0, share: 0.8, most: 3000 },
];
const FEE_AFTER_THE_START = { share: 1, most: 4000 };

const feeOf = ({ details }: Order, { share, most }: { share: number; most: number }) =>
  Math.min(Math.round(details.total_price * share), most);

export const feesOf = (order: Order) => {
  const appointment = order.details.appointment ?? '';
  return [
    ...FEES.map((fee) => ({
      until: addTime(appointment, { minutes: -fee.hoursBefore * 60 }),
      amount: feeOf(order, fee),
    })),
    { until: endOf(order.details) ?? appointment, amount: feeOf(order, FEE_AFTER_THE_START) },
  ];
};

export const isCancellable = (order: Order) =>
  isAccepted(order) && now(order.details.country_code) < (endOf(order.details) ?? '');

const currentFee = (order: Order) =>
  feesOf(order).find(({ until }) => now(order.details.country_code) < until)?.amount ?? 0;

/** Whoever the pro asked to cancel pays nothing. */
export const cancelOrder = (order: Order, reason: string) => {
  order.cancellation_fees = reason === 'asked_by_pro' ? 0 : currentFee(order);
  order.stage = 'Cancelled';
};

/** With the last session of a regular cleaning goes what it granted. */
export const endRecurrence = (state: Memory, { potential, customer, details }: Order) => {
  if (isRecurringCleaning(details) && upcomingSessionsOf(state, potential).length === 0) {
    endRecurrentMembership(state.accounts.get(customer));
  }
};
