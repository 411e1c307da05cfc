import { ownOrders, ownPotentials } from '../bookings/find.ts';
import { isAccepted, isWaiting, nextOrderOf } from '../bookings/stages.ts';
import { previewOrder, previewPotential } from '../bookings/toPreview.ts';
import type { Call, Handlers } from '../http/response.ts';

const byDay = (one: { appointment: string }, other: { appointment: string }) =>
  one.appointment.localeCompare(other.appointment);

/** A regular booking is listed once, with its next session. */
const pending = (call: Call) => {
  const potentials = ownPotentials(call);
  const next = potentials.map((potential) => nextOrderOf(call.state, potential));
  return [
    ...next
      .filter((order) => order !== undefined)
      .filter(isAccepted)
      .map(previewOrder),
    ...potentials.filter(isWaiting).map(previewPotential),
  ].sort(byDay);
};

/** Accepted requests are left out: their sessions are listed instead. */
const notPending = (call: Call) =>
  [
    ...ownOrders(call)
      .filter((order) => !isAccepted(order))
      .map(previewOrder),
    ...ownPotentials(call)
      .filter((potential) => !isWaiting(potential) && potential.stage !== 'Accepted')
      .map(previewPotential),
  ]
    .sort(byDay)
    .reverse();

export const bookingPreviews: Handlers = {
  'GET /customer/bookings/next': (call) => ({ data: pending(call)[0] ?? null }),
  'GET /customer/bookings/pending': pending,
  'GET /customer/bookings/not_pending': notPending,
};
