import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { orders } from '@/data/endpoints/orders';
import { navigationRef } from '@/navigation/navigationRef';
import { findBooking } from '../../../../../sandbox/src/findBooking';
import { openMainStack } from '../../../../jest/openMainStack';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '../../../../jest/phone';
import { skipPressDelay } from '../../../../jest/skipPressDelay';
import { PauseRecurrenceConfirmation } from './PauseRecurrenceConfirmation';

const CONDITIONS = 'GET /customer/orders/cancellation_info';
const FEE = /A cancellation fee of €5.00 will apply/;

beforeEach(openCamillesPhone);
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

/** A pause of two weeks that begins so many days after the next session, which is only hours away. */
const openPause = async (daysAfterSession: number) => {
  const { bookingId } = findBooking(marketplace, 'cleaning');
  const session = marketplace.state.orders.find(({ public_id }) => public_id === bookingId);
  const appointment = localDateTime().add(10, 'hour');
  if (session) session.details.appointment = appointment.format('YYYY-MM-DD HH:mm:ss');
  const startDate = appointment.startOf('day').add(daysAfterSession, 'day');
  const booking = bookingMapper((await orders.get(bookingId)).data);
  await openMainStack(store, { BookingShow: 'About the booking', PauseRecurrenceConfirmation });
  const params = { booking, startDate, endDate: startDate.add(14, 'day') };
  await act(() => navigationRef.dispatch(CommonActions.setParams(params)));
  return { route: `POST /customer/potentials/${booking.potential_public_id}/pauses`, startDate };
};

const giveReason = async (reason: string) =>
  fireEvent.changeText(await screen.findByLabelText(/specify why/), reason);
const confirm = () => screen.getByRole('button', { name: 'Confirm' });

it('tells what the next session costs, and keeps the reason when the pause is refused', async () => {
  const { route, startDate } = await openPause(0);
  await giveReason('Away');
  expect(screen.getByText(FEE)).toBeVisible();
  expect(confirm()).toBeDisabled();
  await giveReason('Away!');

  marketplace.mockResponse(route, { status: 422, body: { errors: ['Not in August'] }, times: 1 });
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

it('asks for no conditions when the next session takes place before', async () => {
  await openPause(1);
  await giveReason('     ');
  expect(confirm()).toBeEnabled();
  expect(requestsOf(CONDITIONS)).toEqual([]);
});

it('lets nobody pause a session that can’t be called off', async () => {
  marketplace.mockResponse(CONDITIONS, { body: { data: [] } });
  await openPause(0);
  await giveReason('A long journey');
  expect(confirm()).toBeDisabled();
});

it('says when nobody knows what the next session costs', async () => {
  marketplace.mockResponse(CONDITIONS, { status: 500, body: { errors: ['Out of order'] } });
  await openPause(0);
  expect(await screen.findByText('Out of order')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
});
