/*
 * Splits the customer's orders and requests into a pending list, earliest first, and a list of the
 * others, latest first. Both lists pass their records through preview, which makes sure that there
 * is an appointment string for byDay to sort on. The next booking is the head of the pending list,
 * so it follows the same rules.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import type { BookingType } from '@tolvik/common/bookings/types';
import { ownOrders, ownPotentials } from '../bookings/find.ts';
import type { BookingDetails, Order, Potential } from '../bookings/records.ts';
import { nameServices } from '../bookings/services.ts';
import { isAccepted, isWaiting, nextOrderOf } from '../bookings/stages.ts';
import { childcareBegins } from '../bookings/toPotential.ts';
import type { Call, Handlers } from '../http/response.ts';
import type { Multilingual } from '../http/text.ts';
import { findPro } from '../records/pros.ts';
import { universeTitle } from '../records/titles.ts';

const preview = (
  type: BookingType,
  { public_id, stage }: Order | Potential,
  details: BookingDetails,
): Multilingual<BookingPreviewItem> & { appointment: string } => ({
  public_id,
  type,
  stage,
  universe: details.universe,
  title: universeTitle(details.universe),
  subtitle: nameServices(details),
  appointment: details.appointment ?? '',
  weekly_recurrence: details.weekly_recurrence,
  prestations: details.prestations,
  free_meeting: details.free_meeting,
});

/**
 * The first name is empty when the pro is not found, so the preview still has a pro.
 */
const previewOrder = (order: Order) => ({
  ...preview('order', order, order.details),
  pro: { first_name: findPro(order.pro)?.first_name ?? '' },
});

const previewPotential = (potential: Potential) => {
  // When childcareBegins gives a date, it replaces the appointment from preview, so the request is
  // sorted by that date. Otherwise the spread adds nothing.
  const begins = childcareBegins(potential);
  return {
    ...preview('potential', potential, potential.details),
    ...(begins && { appointment: begins, starts_at: begins }),
  };
};

/**
 * Compares the dates as text, which follows time only while they share one sortable format. An
 * empty appointment comes first, so it ends up last in the reversed list.
 */
const byDay = (one: { appointment: string }, other: { appointment: string }) =>
  one.appointment.localeCompare(other.appointment);

/** A regular booking is listed once, with its next session. */
const pending = (call: Call) => {
  const potentials = ownPotentials(call);
  // There is at most one order for each request, which is why a weekly booking with ten sessions
  // to come fills a single row. Requests without a next order give undefined, filtered out below.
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

/**
 * With no pending booking, data is null rather than undefined, because JSON would leave an
 * undefined key out.
 */
export const bookingPreviews: Handlers = {
  'GET /customer/bookings/next': (call) => ({ data: pending(call)[0] ?? null }),
  'GET /customer/bookings/pending': pending,
  'GET /customer/bookings/not_pending': notPending,
};
