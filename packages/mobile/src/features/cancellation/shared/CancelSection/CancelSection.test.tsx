import { fireEvent, render, screen } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { actions } from '@/data/store/actions';
import { closePhone, openPhone, store } from '@/testing/phone';
import { readTexts } from '@/testing/readTexts';
import { withProviders } from '@/testing/withProviders';
import { CancelSection } from './CancelSection';

beforeEach(openPhone);
afterEach(closePhone);

const potential: Booking = { ...haircutPotential, universe: 'cleaning', prestations: [] };
const regularCare = [['recurring_childcare']];

it.each<[string, Booking, string, string]>([
  ['a haircut', haircutPotential, 'the', 'Cancel my session'],
  ['a request for one cleaning', potential, 'the', 'Cancel my session'],
  [
    'a request for a regular cleaning',
    { ...potential, weekly_recurrence: 1 },
    'each',
    'Cancel all my sessions',
  ],
  [
    'a request for regular childcare',
    { ...potential, universe: 'childcare', prestations: regularCare },
    'each',
    'Cancel all my sessions',
  ],
  ['a regular cleaning', cleaningOrder, 'each', 'Cancel one or all my sessions'],
  [
    'a regular cleaning without known sessions',
    { ...cleaningOrder, recurrence_orders: [] },
    'each',
    'Cancel my session',
  ],
  [
    'one cleaning',
    { ...cleaningOrder, weekly_recurrence: 0, recurrence_orders: [] },
    'the',
    'Cancel my session',
  ],
])('describes the conditions to cancel %s', async (_, booking, sessions, button) => {
  const open = jest.fn();
  await store.dispatch(actions.config.fetch());
  await render(<CancelSection booking={booking} openBookingCancelModal={open} />, withProviders(store));
  expect(readTexts()).toContain(
    `Free cancellation up to 24 hours before ${sessions} session. Learn\u00a0more.`,
  );
  await fireEvent.press(screen.getByRole('button', { name: button }));
  expect(open).toHaveBeenCalledTimes(1);
});

it.each<[Booking['type'], Booking['stage'], boolean]>([
  ['potential', 'Proposed', true],
  ['potential', 'No Pros', false],
  ['order', 'Accepted', true],
  ['order', 'Done', false],
  ['order', 'Pro Cancellation', false],
])('is visible for the %s stage "%s": %s', async (type, stage, isVisible) => {
  const booking = type === 'order' ? cleaningOrder : haircutPotential;
  await render(
    <CancelSection booking={{ ...booking, stage }} openBookingCancelModal={jest.fn()} />,
    withProviders(store),
  );
  expect(screen.queryByText('Cancellation conditions') !== null).toBe(isVisible);
});
