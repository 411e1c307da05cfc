import { localDateTime } from '../dates/localDateTime';
import { cleaningOrder, haircutPotential } from './booking.fixture';
import { getCreatedAt } from './createdAt';
import {
  isRecurring,
  isRecurringChildcare,
  isRecurringCleaning,
  shouldUseRecurrenceOrders,
} from './recurrence';
import { isCancelled, isPending, isPossibleToModify } from './status';
import type { BookingStage, BookingType } from './types';

it.each<[BookingType, BookingStage, string]>([
  ['potential', 'Received', 'pending'],
  ['potential', 'Proposed', 'pending'],
  ['potential', 'No Pros', 'cancelled'],
  ['potential', 'Accepted', 'neither pending nor cancelled'],
  ['order', 'Accepted', 'pending'],
  ['order', 'Received', 'neither pending nor cancelled'],
  ['order', 'Done', 'neither pending nor cancelled'],
  ['order', 'Not Honored', 'cancelled'],
])('the type "%s" with the stage "%s" is %s', (type, stage, status) => {
  expect(isPending({ type, stage })).toBe(status === 'pending');
  expect(isCancelled({ stage })).toBe(status === 'cancelled');
});

it('reads whether a booking can be modified, although orders and potentials name the field differently', () => {
  expect(isPossibleToModify({ ...cleaningOrder, change_request_possible: true })).toBe(true);
  expect(isPossibleToModify({ ...haircutPotential, change_possible: true })).toBe(true);
});

it('detects recurring childcare by its prestation, not by its weekly recurrence', () => {
  const childcare = { universe: 'childcare', weekly_recurrence: 1 };
  expect(isRecurringCleaning(childcare)).toBe(false);
  expect(isRecurringChildcare({ prestations: [['babysitting_day'], ['recurring_childcare']] })).toBe(false);
  expect(isRecurring({ ...childcare, prestations: [['recurring_childcare']] })).toBe(true);
  expect(isRecurring(undefined)).toBe(false);
});

it('uses the list of sessions only for recurring orders', () => {
  expect(shouldUseRecurrenceOrders(cleaningOrder)).toBe(true);
  expect(shouldUseRecurrenceOrders({ ...cleaningOrder, recurrence_orders: [] })).toBe(false);
  expect(shouldUseRecurrenceOrders({ ...cleaningOrder, weekly_recurrence: 0 })).toBe(false);
});

it('falls back to now if the creation date is unknown', () => {
  const now = localDateTime();
  expect(getCreatedAt(cleaningOrder, now).format('YYYY-MM-DD HH:mm')).toBe('2026-06-01 12:00');
  expect(getCreatedAt({ ...cleaningOrder, potential: null }, now)).toBe(now);
  expect(getCreatedAt(undefined, now)).toBe(now);
});
