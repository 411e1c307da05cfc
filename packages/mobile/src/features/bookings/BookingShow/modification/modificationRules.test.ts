import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getFirstCleaningStep, isModificationButtonVisible } from './modificationRules';

const request: Booking = { ...haircutPotential, universe: 'cleaning' };

it.each<[string, Booking, boolean | undefined, string]>([
  ['a request for a regular cleaning', { ...request, weekly_recurrence: 3 }, undefined, 'CleaningFrequency'],
  ['a request for one cleaning', request, undefined, 'CleaningDuration'],
  ['all sessions', cleaningOrder, true, 'CleaningFrequency'],
  ['one session', cleaningOrder, false, 'CleaningDuration'],
  ['all of several a week', { ...cleaningOrder, weekly_recurrence: 2 }, true, 'CleaningDuration'],
  ['one cleaning', { ...cleaningOrder, weekly_recurrence: 0 }, true, 'CleaningDuration'],
])('begins the change of %s', (_, booking, isForAll, step) => {
  expect(getFirstCleaningStep(booking, isForAll)).toBe(step);
});

it.each<[Booking | undefined, boolean]>([
  [undefined, false],
  [cleaningOrder, false],
  [{ ...cleaningOrder, change_request_possible: true }, true],
  [{ ...cleaningOrder, change_request_possible: false, pending_change_request: true }, true],
  [{ ...request, change_possible: false }, false],
])('offers a change only where there is one: %#', (booking, isVisible) => {
  expect(isModificationButtonVisible(booking)).toBe(isVisible);
});
