/*
 * Checks which display and which title a booking gets, with one booking per row of the table. Both
 * are tested together, because the title depends on the display mode.
 */
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getBasketTitle, getDisplayMode, hasUpcomingSessions } from './bookingDisplay';

/**
 * Built from the cleaning fixture, so it still has sessions; only its universe keeps it from
 * showing the list.
 */
const care: Booking = { ...cleaningOrder, universe: 'childcare', prestations: [['recurring_childcare']] };

it.each<[string, Booking, string, string]>([
  ['a regular cleaning', cleaningOrder, 'sessions', 'recurrent'],
  [
    'a regular cleaning without known sessions',
    { ...cleaningOrder, recurrence_orders: [] },
    'multiple',
    'recurrent',
  ],
  ['a session of a regular cleaning that is done', { ...cleaningOrder, stage: 'Done' }, 'single', 'spot'],
  [
    'a cancelled request for a cleaning',
    { ...haircutPotential, universe: 'cleaning', stage: 'No Pros' },
    'multiple',
    'request',
  ],
  ['a haircut', { ...cleaningOrder, universe: 'haircut' }, 'multiple', 'spot'],
  ['regular childcare', care, 'multiple', 'recurrent'],
  ['the free meeting before regular childcare', { ...care, free_meeting: true }, 'multiple', 'request'],
])('chooses the display and the title of %s', (_, booking, display, title) => {
  const mode = getDisplayMode(booking);
  // The list takes precedence over the mode, as in `BookingDetails`. For the first row the mode is
  // "multiple", but the list replaces the basket, so "sessions" is expected.
  expect(hasUpcomingSessions(booking) ? 'sessions' : mode).toBe(display);
  expect(getBasketTitle(booking, mode)).toBe(title);
});
