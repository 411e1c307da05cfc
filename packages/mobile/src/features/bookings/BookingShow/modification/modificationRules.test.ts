/*
 * Checks two pure rules with tables of bookings: which step a cleaning modification opens first,
 * and when its button is visible.
 */
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getFirstCleaningStep, isModificationButtonVisible } from './modificationRules';

const request: Booking = { ...haircutPotential, universe: 'cleaning' };

// The last column is the customer's choice, which a request doesn't have. With weekly_recurrence 2
// and true, 2 <= 1 is false, so the frequency step is skipped. With 0 the limit is met, but the
// cleaning isn't recurring, so the duration step opens as well.
it.each<[string, string, Booking, boolean | undefined]>([
  ['a request for a regular cleaning', 'CleaningFrequency', { ...request, weekly_recurrence: 3 }, undefined],
  ['a request for one cleaning', 'CleaningDuration', request, undefined],
  ['all sessions', 'CleaningFrequency', cleaningOrder, true],
  ['one session', 'CleaningDuration', cleaningOrder, false],
  [
    'all sessions of an order with several sessions a week',
    'CleaningDuration',
    { ...cleaningOrder, weekly_recurrence: 2 },
    true,
  ],
  ['an order for one cleaning', 'CleaningDuration', { ...cleaningOrder, weekly_recurrence: 0 }, true],
])('opens the first step for %s: %s', (_, step, booking, isForAll) => {
  expect(getFirstCleaningStep(booking, isForAll)).toBe(step);
});

// The same order is hidden without any flag, so the case with a pending change request shows that
// this flag alone is enough.
it.each<[string, boolean, Booking | undefined]>([
  ['a booking that is still loading', false, undefined],
  ['an order that can’t be modified', false, cleaningOrder],
  ['an order that can be modified', true, { ...cleaningOrder, change_request_possible: true }],
  ['an order with a pending change request', true, { ...cleaningOrder, pending_change_request: true }],
  ['a request that can’t be modified', false, { ...request, change_possible: false }],
])('shows the modification button for %s: %s', (_, isVisible, booking) => {
  expect(isModificationButtonVisible(booking)).toBe(isVisible);
});
