import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BOOKINGS_QUERY_KEY } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { forgetBooking } from '@/data/queries/refreshAnswers';
import { actions } from '@/data/store/actions';
import { findBooking } from '../../../../../../sandbox/src/findBooking';
import { openBooking } from '../../../../../jest/openBooking';
import { CAMILLE } from '../../../../../jest/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '../../../../../jest/phone';

const refresh = () => act(() => queryClient.refetchQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.users.signin(CAMILLE));
});
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

it.each([
  ['the booking', 'GET /customer/orders/:id', 'booking-infos-data-loaded'],
  ['its catalogue', 'GET /universes/:reference/at/:date', 'booking-infos-universe-loaded'],
])('says why %s can’t be shown', async (_, route, testId) => {
  marketplace.replaceAnswer(route, { status: 500, body: { error: 'Out of order' } });
  await openBooking('massage');
  expect(await screen.findByTestId(testId)).toHaveTextContent('Out of order');
});

it('keeps the booking in sight when it can’t be refreshed', async () => {
  await openBooking('massage');
  await screen.findByText('Session done');
  marketplace.replaceAnswer('GET /customer/orders/:id', { status: 500, body: { error: 'Out of order' } });
  await refresh();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
  expect(screen.getByText('Session done')).toBeVisible();
});

it('asks once for the catalogue of an order that does not say when it was made', async () => {
  const order = marketplace.state.orders.findLast(({ wishes }) => wishes.universe === 'massage');
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === order?.potential);
  if (potential) potential.created_at = '';
  await openBooking('massage');
  await screen.findByText('Session done');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  findBooking(marketplace, 'massage', ['sessionIsRated']);
  await refresh();
  await waitFor(() => expect(screen.queryByText('Rate my session')).toBeNull());
  const catalogues = marketplace.requests.filter(({ path }) => path.includes('/at/'));
  expect(catalogues).toHaveLength(1);
});

it('keeps what was chosen in a dialog while the booking is fetched again', async () => {
  const booking = await openBooking('massage');
  await fireEvent.press(await screen.findByRole('button', { name: 'Tip Mei' }));
  await fireEvent.press(screen.getByRole('checkbox', { name: /5/ }));
  await act(() => forgetBooking(booking));
  expect(await screen.findByTestId('booking-infos-data-loaded')).toBeVisible();
  expect(screen.getByRole('checkbox', { name: /5/ })).toBeChecked();
});
