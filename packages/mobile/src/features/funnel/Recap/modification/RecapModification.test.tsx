/*
 * Tests the recap of a modification against the test marketplace, from the changed basket to the
 * request, the message and the screen that follows. `openCleaning` opens the recap on an existing
 * cleaning, `change` edits the basket in the store and `press` uses the buttons. Several tests
 * make a response fail, get lost or arrive late, to check that the customer is neither interrupted
 * nor made to choose again.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { CAMILLE } from '@/testing/openMarketplace';
import { openModification } from '@/testing/openModification';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { Recap } from '../Recap';
import { getAlertTitle } from './RecapModification';

const { setBasketAttributeValue } = actions.basket;

/**
 * Opens the cleaning of the signed-in customer in modification mode. `AppointmentHour` is an empty
 * screen, present so that tests can navigate to it.
 */
const openCleaning = async (shouldUpdateAllOccurrences = true) => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const booking = findBooking(marketplace, 'cleaning');
  await openModification(
    { AppointmentHour: () => null, Recap },
    { ...booking, mode: 'modification', shouldUpdateAllOccurrences },
  );
  return booking.bookingId;
};

/**
 * `act` lets React render the new basket before the test goes on.
 */
const change = (...field: Parameters<typeof setBasketAttributeValue>) =>
  act(() => store.dispatch(setBasketAttributeValue(...field)));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(openPhone);
afterEach(closePhone);

it('returns to the booking without a request if nothing has changed', async () => {
  await openCleaning();
  // Toggling the field twice restores the first value. The recap must compare values, not remember
  // that an edit took place.
  await change('hasPets', !store.getState().basket.hasPets);
  expect(screen.getByRole('button', { name: 'Confirm modifications' })).toBeVisible();
  await change('hasPets', !store.getState().basket.hasPets);
  expect(screen.getByText('You have not made any changes')).toBeVisible();

  // Drops the requests made while opening, so that the final check covers only what the button
  // causes.
  marketplace.requests.length = 0;
  await press('Go back to my booking');
  expect(screen.getByText('About the booking')).toBeVisible();
  const { mode, address } = store.getState().basket;
  // Leaving also resets the basket, so the next booking starts in creation mode without the old
  // address.
  expect({ mode, address }).toEqual({ mode: 'creation', address: {} });
  expect(marketplace.requests).toEqual([]);
});

it('sends a change request to the pro who has accepted the booking', async () => {
  const bookingId = await openCleaning(false);
  const route = `POST /customer/orders/${bookingId}/change_requests`;
  // Only the first request is refused. The second press reaches the marketplace with the same
  // choices.
  marketplace.mockResponse(route, { status: 422, body: { errors: { duration: ['Too long'] } }, times: 1 });
  await change('duration', 180);
  expect(screen.getByText('Modification of one session')).toBeVisible();
  expect(screen.getByText(/sent over to Fatou/)).toBeVisible();

  await press('Confirm modifications');
  await screen.findByText('Too long');
  skipPressDelay();
  await press('Confirm modifications');
  await screen.findByText('Your change request has been sent to Fatou.');
  expect(screen.getByText('Messages of the pro')).toBeVisible();
  // `at(-1)` picks the retry, not the refused request. The false comes from opening the recap for
  // one session only.
  expect(requestsOf(route).at(-1)?.body).toMatchObject({
    potential: { duration: 180, update_recurrence: false },
  });
});

it('changes a booking directly if no pro has accepted it yet', async () => {
  const { bookingId } = findBooking(marketplace, 'cleaning');
  const order = marketplace.state.orders.find(({ public_id }) => public_id === bookingId);
  // The potential is found through its order, so this lookup must come before the orders are
  // emptied.
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === order?.potential);
  if (!potential) throw new Error('The cleaning is missing in the marketplace');
  // With no order left, the booking exists only as a received potential, which no pro has
  // accepted.
  marketplace.state.orders.length = 0;
  potential.stage = 'Received';
  await openCleaning();
  await change('duration', 240);
  // The title about one or all sessions is absent here, and the change takes effect without the
  // pro's consent.
  expect(screen.queryByText(/Modification of/)).toBeNull();

  await press('Confirm modifications');
  await screen.findByText('Your reservation has been modified.');
  expect(screen.getByText('About the booking')).toBeVisible();
  // `potential` is the marketplace's own object, so this checks the stored duration and not only
  // the message.
  expect(potential.details.duration).toBe(240);
});

describe('after a lost response', () => {
  const CHANGE = 'POST /customer/orders/:id/change_requests';

  it('opens the messages if the change request has arrived', async () => {
    const bookingId = await openCleaning();
    // The request gets through but its answer is dropped, so the app cannot tell from the response
    // that it worked.
    marketplace.injectFault(CHANGE, { drop: true });
    await change('duration', 180);
    await press('Confirm modifications');
    await screen.findByText('Messages of the pro');
    // One request in total shows that the app found the change without sending it twice.
    expect(requestsOf(CHANGE.replace(':id', bookingId))).toHaveLength(1);
  });

  it('keeps the choices for the next try if it has not', async () => {
    const bookingId = await openCleaning();
    // Here the change never arrives: the mocked 503 answers once in place of the marketplace.
    marketplace.mockResponse(CHANGE, { status: 503, body: { errors: ['Busy'] }, times: 1 });
    await change('duration', 180);
    await press('Confirm modifications');
    await screen.findByText('Busy');
    skipPressDelay();
    await press('Confirm modifications');
    await screen.findByText('Messages of the pro');
    const order = marketplace.state.orders.find(({ public_id }) => public_id === bookingId);
    // The duration of 180 was set once, before the failure, so the retry must have kept it.
    expect(order?.change?.details.duration).toBe(180);
  });
});

// Both customers leave while the request is pending. An earlier step is still part of the
// modification, so the messages open once; at home, only the notice appears.
it.each([
  ['opens the messages', 'has gone back to an earlier step', StackActions.replace('AppointmentHour'), 1],
  ['does not interrupt the customer', 'has gone home', StackActions.popToTop(), 0],
])('%s after the change if the customer %s in the meantime', async (_, __, leave, openMessages) => {
  const bookingId = await openCleaning();
  // The response is held until `respond` is called, which leaves time to navigate between the
  // press and the answer.
  const respond = marketplace.holdResponse(`POST /customer/orders/${bookingId}/change_requests`);
  await change('duration', 180);
  await press('Confirm modifications');
  await act(() => navigationRef.dispatch(leave));
  respond();
  await screen.findByText('Your change request has been sent to Fatou.');
  // `queryAllByText` returns an empty list when nothing matches, so one check serves both 1 and 0.
  expect(screen.queryAllByText('Messages of the pro')).toHaveLength(openMessages);
});

it('does not interrupt a customer who has started another booking, but removes the changed booking from the cache', async () => {
  const bookingId = await openCleaning();
  const bookingKey = createBookingQueryKey(bookingId, 'order');
  // Any cached value will do, as the test only checks that it is gone after the change.
  queryClient.setQueryData(bookingKey, 'As it was');
  const respond = marketplace.holdResponse(`POST /customer/orders/${bookingId}/change_requests`);
  await change('duration', 180);
  await press('Confirm modifications');
  await act(() => navigationRef.dispatch(StackActions.popToTop()));
  await act(() => store.dispatch(actions.basket.reset('massage')));
  // The customer is on the same step as in the test above, but for a new massage booking, so the
  // screen alone cannot decide whether to open the messages.
  await act(() => navigationRef.dispatch(StackActions.push('AppointmentHour')));
  const { basket } = store.getState();
  respond();
  await screen.findByText('Your change request has been sent to Fatou.');
  expect(queryClient.getQueryData(bookingKey)).toBeUndefined();
  expect(screen.queryByText('Messages of the pro')).toBeNull();
  // Compares by identity: the late response must not reset or edit the basket of the new booking,
  // not even with equal values.
  expect(store.getState().basket).toBe(basket);
});

// In the last row the cleaning is not recurring, so the title speaks of a single session although
// the second flag is true.
it.each([
  [true, true, 'Modification of all your sessions'],
  [true, false, 'Modification of one session'],
  [false, true, 'Modification of your session'],
])(
  'shows a title for the modification (regular cleaning: %s, all sessions: %s)',
  (isRecurring, updateAllOccurrences, title) => {
    expect(getAlertTitle(isRecurring, updateAllOccurrences, true)).toBe(title);
  },
);
