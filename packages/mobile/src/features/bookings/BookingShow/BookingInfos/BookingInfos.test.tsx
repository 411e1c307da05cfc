/*
 * Tests the booking screen through what the user sees, with the app talking to a sandbox
 * marketplace. A test opens a booking and often changes the marketplace afterwards, by an event, a
 * direct edit of its state or a mocked response. The app then learns of the change through
 * `refetch`, a push message or its own next request. Several tests guard what has to survive such
 * a reload: the content on screen, open dialogs and the choices in them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findOrder } from '@tolvik/sandbox/bookings/find';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { BOOKINGS_QUERY_KEY } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { standIns } from '@/integrations/standIns';
import { openBooking } from '@/testing/openBooking';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';

/**
 * Awaiting this waits for the responses and for the updates they cause.
 */
const refetch = () => act(() => queryClient.refetchQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));

beforeEach(openCamillesPhone);
afterEach(() => {
  // Also ends the spy on `Date.now`, which would otherwise shift the clock for the tests that
  // follow.
  jest.restoreAllMocks();
  return closePhone();
});

it.each([
  ['the booking', 'GET /customer/orders/:id', 'booking-infos-data-loaded'],
  ['its catalogue', 'GET /universes/:reference/at/:date', 'booking-infos-universe-loaded'],
])('shows the error if %s can’t be loaded', async (_, route, testId) => {
  // Mocked before the booking is opened, because the very first request has to fail.
  marketplace.mockResponse(route, { status: 500, body: { error: 'Out of order' } });
  await openBooking('massage');
  expect(await screen.findByTestId(testId)).toHaveTextContent('Out of order');
});

it('keeps the booking visible if a refetch fails', async () => {
  await openBooking('massage');
  await screen.findByText('Session done');
  // The first load has succeeded, so the screen already has data. The error has to appear beside
  // it, not in its place.
  marketplace.mockResponse('GET /customer/orders/:id', { status: 500, body: { error: 'Out of order' } });
  await refetch();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
  expect(screen.getByText('Session done')).toBeVisible();
});

it('is tracked as viewed again only if the booking has changed', async () => {
  const countViews = () => standIns.calls.filter(({ args }) => args[0] === 'BookingInfoView').length;
  const returnToApp = () => act(() => store.dispatch(actions.users.fetchCustomer()));
  await openBooking('massage');
  await screen.findByText('Session done');
  // Neither a reloaded customer nor a refetch that brings the same booking may count as another
  // view.
  await returnToApp();
  await refetch();
  expect(countViews()).toBe(1);
  // The rating changes the booking on the marketplace, so the next refetch brings different data
  // and a second view is due.
  findBooking(marketplace, 'massage', ['sessionIsRated']);
  await refetch();
  await waitFor(() => expect(countViews()).toBe(2));
});

it('shows an old booking with the prices of its creation date', async () => {
  const order = marketplace.state.orders.findLast(({ details }) => details.universe === 'massage');
  // The test sets the creation date on the request from which the order arose, and
  // `order.potential` holds the id of that request.
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === order?.potential);
  if (potential) potential.created_at = '2025-03-04 15:30:00';
  await openBooking('massage');
  await screen.findByText('Session done');
  // The catalogue is requested for the creation date, written with a T between date and time.
  expect(requestsOf('GET /universes/massage/at/2025-03-04T15:30:00')).toHaveLength(1);
});

it('requests the catalogue only once if the creation date is missing', async () => {
  const order = marketplace.state.orders.findLast(({ details }) => details.universe === 'massage');
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === order?.potential);
  if (potential) potential.created_at = '';
  await openBooking('massage');
  await screen.findByText('Session done');
  // If the current time replaced the missing date at each render, the path would change with the
  // clock and the catalogue would be requested again. One minute makes such a change certain. The
  // argument is evaluated while the spy still passes calls on to the real clock.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  findBooking(marketplace, 'massage', ['sessionIsRated']);
  await refetch();
  // The button disappears once the rated booking is on screen; only then does the number of
  // requests tell anything.
  await waitFor(() => expect(screen.queryByText('Rate my session')).toBeNull());
  const catalogues = marketplace.requests.filter(({ path }) => path.includes('/at/'));
  expect(catalogues).toHaveLength(1);
});

it('keeps the choice in an open dialog during a refetch', async () => {
  await openBooking('massage');
  await fireEvent.press(await screen.findByRole('button', { name: 'Tip Mei' }));
  await fireEvent.press(screen.getByRole('checkbox', { name: /5/ }));
  await refetch();
  // A dialog mounted anew by the refetch would have lost the tick.
  expect(screen.getByRole('checkbox', { name: /5/ })).toBeChecked();
});

// Each row holds the universe, the events that lead to the wanted state, the button that opens the
// dialog and the heading of that dialog.
it.each<[UniverseReference, string[], button: RegExp, dialog: RegExp]>([
  ['haircut', ['proAccepts', 'proIsLate'], /is late, what should I do/, /is late$/],
  ['cleaning', [], /^Change cleaner/, /^Change cleaner/],
])('keeps the dialog of a %s booking open during a refetch, after the events %j', async (...row) => {
  const [universe, events, button, dialog] = row;
  await openBooking(universe, events);
  await fireEvent.press(await screen.findByRole('button', { name: button }));
  await refetch();
  expect(screen.getByRole('heading', { name: dialog })).toBeVisible();
});

it('allows a new change request as soon as the pro has refused the last one', async () => {
  const { bookingId: id } = findBooking(marketplace, 'haircut', ['proAccepts']);
  const order = marketplace.state.orders.find(({ public_id }) => public_id === id);
  // An open change request, even with the same details, is enough to disable the buttons.
  if (order) order.change = { details: order.details, isForAll: false };
  await openBooking('haircut');
  await screen.findAllByRole('button', { name: 'Modification requested', disabled: true });

  findBooking(marketplace, 'haircut', ['proRefusesChange']);
  // There is no call to `refetch` here: the push message for this order has to make the app load
  // it again.
  const additionalData = { type: 'order', event: 'new_message', id };
  await act(() => notifyOneSignalReceiveHandlers({ additionalData }));
  expect(await screen.findByRole('button', { name: 'Reschedule appointment' })).toBeEnabled();
});

it('names the pro who has accepted a request as soon as the order has loaded', async () => {
  const { bookingId } = await openBooking('haircut');
  await screen.findByText('Frequently asked questions');
  marketplace.state.events.proAccepts(bookingId);
  // Holds back the order, so the test can look at the moment when the booking is confirmed but its
  // pro is not known yet. It has to be in place before the refetch starts.
  const showOrder = marketplace.holdResponse('GET /customer/orders/:id');
  // `void` keeps `act` from waiting for the refetch, which can't finish before `showOrder` is
  // called.
  await act(() => void queryClient.refetchQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));
  await screen.findByText('Confirmed session');
  // These texts name the pro, so they have to stay away until the order is there.
  expect(screen.queryByText(/will be at your home|How can I chat with/)).toBeNull();
  showOrder();
  await screen.findByText(/^Karim will be at your home/);
  expect(screen.getByText('How can I chat with Karim?')).toBeVisible();
});

it('says that a request can’t be cancelled any more if a pro has accepted it', async () => {
  const { bookingId } = await openBooking('haircut');
  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel my session' }));
  await fireEvent(screen.getByLabelText('Reason for cancelling'), 'change', { target: { value: 'other' } });
  await fireEvent.changeText(screen.getByPlaceholderText(/^Please specify/), 'Sold my hair');
  // The pro accepts while the dialog is already filled in. The app still takes the booking for a
  // request and tries to cancel it as one.
  marketplace.state.events.proAccepts(bookingId);
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel my booking' }));
  expect(await screen.findByText(/can no longer be cancelled/)).toBeVisible();
  // Besides the message, the screen itself has to move on to the confirmed order.
  expect(await screen.findByText('Confirmed session')).toBeVisible();
});

it('keeps a booking whose customer only wanted to know the next step', async () => {
  const { bookingId } = await openBooking('haircut');
  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel my session' }));
  const value = 'confused_about_next_step';
  await fireEvent(screen.getByLabelText('Reason for cancelling'), 'change', { target: { value } });
  await fireEvent.press(screen.getByRole('button', { name: 'Keep my booking' }));
  await waitFor(() => expect(screen.queryByText('Why are you cancelling?')).toBeNull());
  // Checked after the dialog has closed, so a cancellation sent by the button would be among the
  // requests.
  expect(requestsOf(`DELETE /customer/potentials/${bookingId}/cancel`)).toEqual([]);
});

it('offers the invoice after the session', async () => {
  await openBooking('massage');
  expect(await screen.findByRole('button', { name: 'Download my invoice' })).toBeVisible();
});

it('does not ask to replace a pro whom another one has replaced already', async () => {
  const { bookingId } = await openBooking('cleaning');
  await fireEvent.press(await screen.findByRole('button', { name: 'Change cleaner' }));
  expect(screen.getByRole('heading', { name: /^Change cleaner/ })).toBeVisible();
  // Replaces the pro on the marketplace while the dialog about the former one is open.
  findOrder(marketplace.state, bookingId).pro = 'pro_thomas';
  await refetch();
  // Wait for the new name first; before that, the dialog may still be open for good reason.
  await screen.findByText(/^Thomas will be/);
  // A refetch without changes keeps this dialog open, but here its question no longer applies, so
  // it has to close by itself.
  expect(screen.queryByRole('heading', { name: /^Change cleaner/ })).toBeNull();
});
