import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import type { BookingType } from '@tolvik/common/bookings/types';
import { dayLater, dayOf } from '../clock.ts';
import type { Worded } from '../http/text.ts';
import { findPro } from '../records/pros.ts';
import { universeTitle } from '../records/words.ts';
import type { Order, Potential, Wishes } from './records.ts';
import { nameServices } from './services.ts';
import { isRecurringChildcare } from './stages.ts';

const DAYS_UNTIL_CARE_BEGINS = 14;

const preview = (
  type: BookingType,
  { public_id, stage }: Order | Potential,
  wishes: Wishes,
): Worded<BookingPreviewItem> & { appointment: string } => ({
  public_id,
  type,
  stage,
  universe: wishes.universe,
  title: universeTitle(wishes.universe),
  subtitle: nameServices(wishes),
  appointment: wishes.appointment ?? '',
  weekly_recurrence: wishes.weekly_recurrence,
  prestations: wishes.prestations,
  free_meeting: wishes.free_meeting,
});

export const previewOrder = (order: Order) => ({
  ...preview('order', order, order.wishes),
  pro: { first_name: findPro(order.pro)?.first_name ?? '' },
});

export const previewPotential = (potential: Potential) => {
  const { wishes, created_at } = potential;
  const begins = isRecurringChildcare(wishes) ? dayLater(dayOf(created_at), DAYS_UNTIL_CARE_BEGINS) : null;
  return {
    ...preview('potential', potential, wishes),
    appointment: wishes.appointment ?? begins ?? '',
    starts_at: begins,
  };
};
