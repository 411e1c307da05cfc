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
  ['potential', 'Accepted', 'neither'],
  ['order', 'Accepted', 'pending'],
  ['order', 'Received', 'neither'],
  ['order', 'Done', 'neither'],
  ['order', 'Not Honored', 'cancelled'],
])('%s, %s: %s', (type, stage, status) => {
  expect(isPending({ type, stage })).toBe(status === 'pending');
  expect(isCancelled({ stage })).toBe(status === 'cancelled');
});

it('reads the permission to modify that belongs to the type', () => {
  expect(isPossibleToModify({ ...cleaningOrder, change_request_possible: true })).toBe(true);
  expect(isPossibleToModify({ ...haircutPotential, change_possible: true })).toBe(true);
});

it('tells a recurring booking by what was booked', () => {
  const childcare = { universe: 'childcare', weekly_recurrence: 1 };
  expect(isRecurringCleaning(childcare)).toBe(false);
  expect(isRecurringChildcare({ prestations: [['babysitting_day'], ['recurring_childcare']] })).toBe(false);
  expect(isRecurring({ ...childcare, prestations: [['recurring_childcare']] })).toBe(true);
  expect(isRecurring(undefined)).toBe(false);
});

it('looks at the sessions of recurring orders only', () => {
  expect(shouldUseRecurrenceOrders(cleaningOrder)).toBe(true);
  expect(shouldUseRecurrenceOrders({ ...cleaningOrder, recurrence_orders: [] })).toBe(false);
  expect(shouldUseRecurrenceOrders({ ...cleaningOrder, weekly_recurrence: 0 })).toBe(false);
});

it('takes the present for a creation that is not known', () => {
  const now = localDateTime();
  expect(getCreatedAt(cleaningOrder, now).format('YYYY-MM-DD HH:mm')).toBe('2026-06-01 12:00');
  expect(getCreatedAt({ ...cleaningOrder, potential: null }, now)).toBe(now);
  expect(getCreatedAt(undefined, now)).toBe(now);
});
