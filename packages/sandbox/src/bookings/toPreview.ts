/*
 * Produces the short entries that stand for sessions and requests in a list. Both go through one
 * shared builder, and each exported function then adds what only its kind has.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import type { BookingType } from '@tolvik/common/bookings/types';
import type { Multilingual } from '../http/text.ts';
import { findPro } from '../records/pros.ts';
import { universeTitle } from '../records/titles.ts';
import type { BookingDetails, Order, Potential } from './records.ts';
import { nameServices } from './services.ts';
import { childcareBegins } from './toPotential.ts';

/**
 * A missing appointment becomes an empty string, because the return type promises a string.
 */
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
 * The first name is empty if the pro has no record.
 */
export const previewOrder = (order: Order) => ({
  ...preview('order', order, order.details),
  pro: { first_name: findPro(order.pro)?.first_name ?? '' },
});

export const previewPotential = (potential: Potential) => {
  // Undefined except for regular childcare. Spreading it then adds nothing, so the appointment
  // from the shared builder stays and there is no starts_at.
  const begins = childcareBegins(potential);
  return {
    ...preview('potential', potential, potential.details),
    ...(begins && { appointment: begins, starts_at: begins }),
  };
};
