import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { orders } from '@/data/endpoints/orders';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { PauseRecurrenceConfirmation } from './PauseRecurrenceConfirmation';

const CONDITIONS = 'GET /customer/orders/cancellation_info';
const FEE = /A cancellation fee of €5.00 will apply/;

beforeEach(openCamillesPhone);
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

/** Opens the confirmation of a two-week pause. The next session starts in ten hours. `shown` is the one on screen. */
const openPause = async (daysAfterSession: number, shown = 0) => {
  const { bookingId } = findBooking(marketplace, 'cleaning');
  const session = marketplace.state.orders.find(({ public_id }) => public_id === bookingId);
  const appointment = localDateTime().add(10, 'hour');
  if (session) session.details.appointment = appointment.format('YYYY-MM-DD HH:mm:ss');
  const startDate = appointment.startOf('day').add(daysAfterSession, 'day');
  const next = (await orders.get(bookingId)).data;
  const shownId = next.recurrence_orders?.[shown]?.public_id ?? bookingId;
  const booking = bookingMapper((await orders.get(shownId)).data);
  await openMainStack(store, { BookingShow: 'About the booking', PauseRecurrenceConfirmation });
  const params = { booking, startDate, endDate: startDate.add(14, 'day') };
  await act(() => navigationRef.dispatch(CommonActions.setParams(params)));
  return { route: `POST /customer/potentials/${booking.potential_public_id}/pauses`, startDate };
};

const giveReason = async (reason: string) =>
  fireEvent.changeText(await screen.findByLabelText(/specify why/), reason);
const confirm = () => screen.getByRole('button', { name: 'Confirm' });

it('shows the fee for the next session, and keeps the reason if the pause fails', async () => {
  const { route, startDate } = await openPause(0);
  await giveReason('Away');
  expect(screen.getByText(FEE)).toBeVisible();
  expect(confirm()).toBeDisabled();
  expect(screen.getByText(/5 characters minimum/)).toBeVisible();
  await giveReason('Away!');

  const earlierPause = { start_date: '2026-01-05', end_date: '2026-01-19' };
  marketplace.mockResponse(route.replace('POST', 'GET'), { body: { data: [earlierPause] } });
  marketplace.mockResponse(route, { status: 503, body: { errors: ['Not in August'] }, times: 1 });
  await fireEvent.press(confirm());
  expect(await screen.findByText('Not in August')).toBeVisible();
  expect(screen.getByDisplayValue('Away!')).toBeVisible();

  skipPressDelay();
  await fireEvent.press(confirm());
  expect(await screen.findByText('About the booking')).toBeVisible();
  await screen.findByText('Pause confirmed.');
  expect(requestsOf(route).at(-1)?.body).toEqual({
    start_date: startDate.format('YYYY-MM-DD'),
    end_date: startDate.add(14, 'day').format('YYYY-MM-DD'),
    reason: 'Away!',
  });
});

it.each([
  ['on the last day of the pause', -14, 0],
  ['although a later one is on the screen', 0, 1],
])('shows the fee for the next session %s', async (_, daysAfterSession, shown) => {
  await openPause(daysAfterSession, shown);
  expect(await screen.findByText(FEE)).toBeVisible();
});

it('sends a single request for a pause that starts after the next session', async () => {
  const { route } = await openPause(1);
  marketplace.requests.length = 0;
  await giveReason('     ');
  await fireEvent.press(confirm());
  await screen.findByText('Pause confirmed.');
  expect(marketplace.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([route]);
});

it('can’t be confirmed if the next session can’t be cancelled', async () => {
  marketplace.mockResponse(CONDITIONS, { body: { data: [] } });
  await openPause(0);
  await giveReason('A long journey');
  expect(confirm()).toBeDisabled();
});

it('shows the error if the cancellation conditions can’t be loaded', async () => {
  marketplace.mockResponse(CONDITIONS, { status: 500, body: { errors: ['Out of order'] } });
  await openPause(0);
  expect(await screen.findByText('Out of order')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
});
