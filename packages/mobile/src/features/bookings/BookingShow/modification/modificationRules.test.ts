import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getFirstCleaningStep, isModificationButtonVisible } from './modificationRules';

const request: Booking = { ...haircutPotential, universe: 'cleaning' };

it.each<[string, string, Booking, boolean | undefined]>([
  ['a request for a regular cleaning', 'CleaningFrequency', { ...request, weekly_recurrence: 3 }, undefined],
  ['a request for one cleaning', 'CleaningDuration', request, undefined],
  ['all sessions', 'CleaningFrequency', cleaningOrder, true],
  ['one session', 'CleaningDuration', cleaningOrder, false],
  ['all of several a week', 'CleaningDuration', { ...cleaningOrder, weekly_recurrence: 2 }, true],
  ['one cleaning', 'CleaningDuration', { ...cleaningOrder, weekly_recurrence: 0 }, true],
])('begins the change of %s with %s', (_, step, booking, isForAll) => {
  expect(getFirstCleaningStep(booking, isForAll)).toBe(step);
});

it.each<[string, boolean, Booking | undefined]>([
  ['a booking on its way', false, undefined],
  ['an order that stays as it is', false, cleaningOrder],
  ['an order that can change', true, { ...cleaningOrder, change_request_possible: true }],
  ['an order whose change is being decided', true, { ...cleaningOrder, pending_change_request: true }],
  ['a request that stays as it is', false, { ...request, change_possible: false }],
])('shows the button that changes %s: %s', (_, isVisible, booking) => {
  expect(isModificationButtonVisible(booking)).toBe(isVisible);
});
