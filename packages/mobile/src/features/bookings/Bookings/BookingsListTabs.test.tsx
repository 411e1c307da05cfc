/*
 * Runs the lists of bookings against a simulated marketplace, from the sign-in offer to a failed
 * request. Most tests sign Camille in, open the tabs or a single list, then look at the screen or
 * the current route. Opening `BookingsHistory` or `BookingsList` directly skips both the tabs and
 * their sign-in check.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { Alert } from 'react-native';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { BookingsHistory, BookingsList, BookingsListTabs } from './BookingsListTabs';

const PENDING = 'GET /customer/bookings/pending';
const PAST = 'GET /customer/bookings/not_pending';
/**
 * A text in place of a real screen is enough, because the tests check only the name and params of
 * the route.
 */
const BookingShow = 'The booking';

// The phone opens first, then the locale for dates is set, before each test renders any
// appointment.
beforeEach(async () => {
  await openPhone();
  setDateLocale();
});
afterEach(closePhone);

it('offers the sign-in to visitors, and requests no bookings', async () => {
  await openMainStack(store, { SignIn: 'Who are you?', Bookings: BookingsListTabs });
  await fireEvent.press(screen.getByRole('button', { name: 'Log In' }));
  // `nextScreen` is what lets the sign-in lead back to the bookings.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SignIn',
    params: { nextScreen: 'Bookings' },
  });
  // Proves that the lists aren't mounted behind the offer, since a mounted and focused one would
  // ask for the pending bookings.
  expect(requestsOf(PENDING)).toHaveLength(0);
});

it('on iOS, has buttons as tabs, because VoiceOver knows no tabs', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { Bookings: BookingsListTabs });
  expect(await screen.findByRole('button', { name: 'Upcoming', selected: true })).toBeVisible();
  expect(screen.getByRole('button', { name: 'History', selected: false })).toBeVisible();
});

it('lists past bookings, marks the cancelled ones, and opens a booking on a press', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { BookingShow, History: BookingsHistory });
  const row = await screen.findByRole('button', { name: /Manicure/ });
  // The label stands before the appointment line in the row, hence the order of the two parts in
  // the pattern.
  expect(row).toHaveTextContent(/Cancelled.* with Ines/);
  // The history holds other bookings too; exactly one label shows that they aren't marked.
  expect(screen.getAllByText('Cancelled')).toHaveLength(1);
  await fireEvent.press(row);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'BookingShow',
    params: { screen: 'BookingInfos', bookingType: 'order' },
  });
});

it('opens a cancelled request from the history', async () => {
  // A request for which no pro is found never became an order, so its type must be `potential` in
  // the params below. Opening it as an order would look up the id among the wrong bookings.
  const { bookingId } = findBooking(marketplace, 'haircut', ['noProIsFound']);
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { BookingShow, History: BookingsHistory });
  await fireEvent.press(await screen.findByRole('button', { name: /Haircut.*Cancelled/ }));
  const params = { bookingId, bookingType: 'potential' };
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'BookingShow', params });
});

it('offers to book if the list is empty', async () => {
  // No sign-in is needed here: the response is mocked, and the list is opened without the tabs.
  marketplace.mockResponse(PAST, { body: [] });
  await openMainStack(store, { History: BookingsHistory });
  await fireEvent.press(await screen.findByRole('button', { name: 'Book' }));
  expect(screen.getByText('Home')).toBeVisible();
});

it('loads the list again when the customer presses "Try again"', async () => {
  // A native alert isn't part of the rendered tree, so the spy records its buttons and the test
  // calls the handler itself.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // With `times: 1` only the first request fails, and the retry gets the normal answer.
  marketplace.mockResponse(PENDING, { status: 500, body: { error: 'Out of order' }, times: 1 });
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { Upcoming: BookingsList });
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
  // The third argument of `Alert.alert` is the list of buttons. If "Try again" is missing, nothing
  // is called below and the wait for the sessions fails.
  const retry = alert.mock.calls[0]?.[2]?.find(({ text }) => text === 'Try again');
  await waitFor(() => retry?.onPress?.());
  await screen.findByText('Confirmed sessions');
  // The failure must give way to the list, not stay above it.
  expect(screen.queryByRole('alert')).toBeNull();
});
