import { addTime, now } from '../clock.ts';
import { leaveClub } from '../membership.ts';
import type { Memory } from '../memory.ts';
import type { Order } from './records.ts';
import { isAccepted, isRecurringCleaning, upcomingSessionsOf } from './stages.ts';
import { endOf } from './toPotential.ts';

/** Cancellation fees: a share of the price, up to a maximum in cents. They rise as the appointment comes closer. */
const FEES = [
  { hoursBefore: 24, share: 0, maximum: 0 },
  { hoursBefore: 8, share: 1, maximum: 500 },
  { hoursBefore: 4, share: 1, maximum: 1000 },
  { hoursBefore: 2, share: 0.5, maximum: 2000 },
  { hoursBefore: 0, share: 0.8, maximum: 3000 },
];
const FEE_AFTER_THE_START = { share: 1, maximum: 4000 };

const feeOf = ({ details }: Order, { share, maximum }: { share: number; maximum: number }) =>
  Math.min(Math.round(details.total_price * share), maximum);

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

/** The cancellation is free if the pro asked for it. */
export const cancelOrder = (order: Order, reason: string) => {
  order.cancellation_fees = reason === 'asked_by_pro' ? 0 : currentFee(order);
  order.stage = 'Cancelled';
};

/** The membership that came with a regular cleaning ends with its last session. */
export const endRecurrence = (state: Memory, { potential, customer, details }: Order) => {
  const account = state.accounts.get(customer);
  const isOver = isRecurringCleaning(details) && upcomingSessionsOf(state, potential).length === 0;
  if (isOver && account?.user.membership?.origin === 'recurrent') leaveClub(state, account);
};
