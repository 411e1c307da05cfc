import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getBasketTitle, getDisplayMode, hasUpcomingSessions } from './bookingDisplay';

const care: Booking = { ...cleaningOrder, universe: 'childcare', prestations: [['recurring_childcare']] };

it.each<[string, Booking, string, string]>([
  ['a cleaning that goes on', cleaningOrder, 'sessions', 'recurrent'],
  ['one without known sessions', { ...cleaningOrder, recurrence_orders: [] }, 'multiple', 'recurrent'],
  ['one of its sessions that is over', { ...cleaningOrder, stage: 'Done' }, 'single', 'spot'],
  [
    'a cancelled request for it',
    { ...haircutPotential, universe: 'cleaning', stage: 'No Pros' },
    'multiple',
    'request',
  ],
  ['a haircut', { ...cleaningOrder, universe: 'haircut' }, 'multiple', 'spot'],
  ['regular childcare', care, 'multiple', 'recurrent'],
  ['the meeting before it', { ...care, free_meeting: true }, 'multiple', 'request'],
])('tells %s', (_, booking, display, title) => {
  const mode = getDisplayMode(booking);
  expect(hasUpcomingSessions(booking) ? 'sessions' : mode).toBe(display);
  expect(getBasketTitle(booking, mode)).toBe(title);
});
