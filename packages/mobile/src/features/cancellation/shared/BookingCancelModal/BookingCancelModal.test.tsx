/*
 * Runs the cancel modal inside a real main stack, with a mocked marketplace that answers its
 * requests. A test first sets the responses, then opens the modal for a booking, gives a reason
 * and checks the texts, the buttons or the requests. Potentials show the reasons at once, whereas
 * orders first load their cancellation info, so tests with orders wait for a text or a field
 * before they go on. Bookings are variants of two fixtures, changed only where a test needs it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import type { BookingProChoice } from '@tolvik/common/pros/types';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { useGetNextBookingPreviewQuery } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { BookingCancelModal } from './BookingCancelModal';

beforeEach(openPhone);
afterEach(closePhone);

const INFO = 'GET /customer/orders/cancellation_info';
const { public_id } = cleaningOrder;
/**
 * Without a recurrence and its sessions, the modal doesn't have to ask which of them to cancel.
 */
const single: Booking = { ...cleaningOrder, weekly_recurrence: null, recurrence_orders: [] };
const childcare: Booking = { ...single, universe: 'childcare', prestations: [['babysitting_day']] };

const legacyModifyAppointment = jest.fn();
/**
 * The navigator renders BookingShow without the modal's props, so they travel through this
 * variable.
 */
let shown = { booking: haircutPotential as Booking, cancellationMessage: '' };
const BookingShow = () => (
  <BookingCancelModal
    {...shown}
    isOpen
    onClose={jest.fn()}
    modifyCleaningBooking={jest.fn()}
    legacyModifyAppointment={legacyModifyAppointment}
  />
);

/**
 * The variable has to be set before the stack renders, since a later change would not cause a new
 * render.
 */
const open = (booking: Booking, cancellationMessage = '') => {
  shown = { booking, cancellationMessage };
  return openMainStack(store, { BookingShow });
};

/**
 * Sends the change event straight to the field, with the value of the option and not its label.
 */
const giveReason = (value: string) =>
  fireEvent(screen.getByLabelText('Reason for cancelling'), 'change', { target: { value } });
const getComment = () => screen.getByPlaceholderText(/^Please specify the reason/);
const getCancelButton = () => screen.getByRole('button', { name: 'Cancel my booking' });

// A comment needs at least five characters: "Four" has four and leaves the button disabled,
// "Five!" has five and enables it.
it('requires a comment, and keeps it when the reason changes', async () => {
  await open(haircutPotential);
  await giveReason('duplicate');
  await fireEvent.changeText(getComment(), 'Four');
  expect(getCancelButton()).toBeDisabled();
  await fireEvent.changeText(getComment(), 'Five!');
  expect(getCancelButton()).toBeEnabled();
  await giveReason('other');
  expect(getComment()).toHaveDisplayValue('Five!');
  expect(getCancelButton()).toBeEnabled();
});

// The haircut goes through legacyModifyAppointment, the callback that the test can observe.
it('offers another time to customers who are not available', async () => {
  await open({ ...haircutPotential, change_possible: true });
  await giveReason('unexpected_event');
  await fireEvent.press(screen.getByRole('button', { name: 'Modify my booking' }));
  expect(legacyModifyAppointment).toHaveBeenCalledTimes(1);
});

// No text is typed here: the message that the modal receives is long enough by itself.
it('accepts the initial text as a comment', async () => {
  await open(haircutPotential, 'My usual pro is taking time to answer');
  await giveReason('other');
  expect(getCancelButton()).toBeEnabled();
});

it('cancels regular childcare after the family has said which other solution it has found', async () => {
  await open({ ...haircutPotential, universe: 'childcare', prestations: [['recurring_childcare']] });
  await giveReason('other_solution_other');
  const solution = screen.getByLabelText('Please specify...');
  // The second select refines the first reason, and its value takes the place of the first one in
  // the request.
  await fireEvent(solution, 'change', { target: { value: 'other_solution_family' } });
  await fireEvent.changeText(getComment(), 'Their grandmother');
  await fireEvent.press(getCancelButton());
  const cancellation = `DELETE /customer/potentials/${haircutPotential.public_id}/cancel`;
  await waitFor(() =>
    expect(requestsOf(cancellation)).toMatchObject([{ body: { reason: 'other_solution_family' } }]),
  );
});

it('warns that the club benefits end with a regular cleaning, unless the customer pays for them', async () => {
  await open({ ...haircutPotential, universe: 'cleaning', weekly_recurrence: 1 });
  expect(screen.getByText('End of Club benefits')).toBeVisible();
  // The modal stays open during the sign-in, so the warning has to follow the store and not just
  // the state at opening.
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  expect(screen.queryByText('End of Club benefits')).toBeNull();
});

it.each([
  [true, 'Tell us more, so we can try and help you out.'],
  [false, 'You cannot cancel this order, please contact customer service'],
])('offers to cancel babysitting only if the server allows it: %s', async (cancellable, text) => {
  // The answer of the server alone decides between the two texts, as the booking is the same in
  // both cases.
  const info = { public_id, cancellable, appointment: cleaningOrder.appointment, fees: [] };
  marketplace.mockResponse(INFO, { body: { data: [info] } });
  await open(childcare);
  expect(await screen.findByText(text)).toBeVisible();
  // No reason is given in this test, because the button for babysitting appears without one.
  expect(screen.queryAllByRole('button', { name: 'Cancel my booking' })).toHaveLength(cancellable ? 1 : 0);
});

// The number is how often the text about another cleaner may appear. The button itself is expected
// in both cases.
it.each([
  ['cleaning', 1],
  ['haircut', 0],
] as const)(
  'offers another pro for %s, and promises a cleaner only for a cleaning',
  async (universe, count) => {
    const info = { public_id, cancellable: true, appointment: cleaningOrder.appointment, fees: [] };
    marketplace.mockResponse(INFO, { body: { data: [info] } });
    await open({ ...single, universe });
    await screen.findByLabelText('Reason for cancelling');
    await giveReason('wants_other_pro');
    expect(screen.getByRole('button', { name: 'Continue with another pro' })).toBeVisible();
    expect(screen.queryAllByText(/another domestic cleaner/)).toHaveLength(count);
  },
);

// The modal is opened for one session, but the request and the screen shown afterwards concern
// order_first.
it('shows the next session, which costs the fee, if all are cancelled from the screen of a later one', async () => {
  const info = { cancellable: true, fees: [] };
  marketplace.mockResponse(INFO, {
    body: { data: cleaningOrder.recurrence_orders?.map((session) => ({ ...session, ...info })) },
  });
  marketplace.mockResponse('DELETE /customer/orders/order_first/cancel', {});
  const cachedSession = createBookingQueryKey('order_first', 'order');
  // Any value will do, because the test only checks that the cancellation has removed it from the
  // cache.
  queryClient.setQueryData(cachedSession, 'Not cancelled yet');
  await open(cleaningOrder);
  await fireEvent.press(await screen.findByRole('radio', { name: 'All my appointments' }));
  await giveReason('other');
  await fireEvent.changeText(getComment(), 'We are moving');
  await fireEvent.press(getCancelButton());
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toEqual({
      bookingId: 'order_first',
      bookingType: 'order',
    }),
  );
  expect(queryClient.getQueryData(cachedSession)).toBeUndefined();
});

/**
 * Stands in for the home screen, and runs only the query whose requests the test counts.
 */
const MainTabs = () => {
  useGetNextBookingPreviewQuery();
  return null;
};

it('refetches the data of the home screen if the customer has returned there before another pro is searched', async () => {
  const NEXT = 'GET /customer/bookings/next';
  const SEARCH = 'PUT /customer/potentials/potential_1/find_new_pro';
  shown = { booking: { ...single, potential_public_id: 'potential_1' }, cancellationMessage: '' };
  marketplace.mockResponse(INFO, {
    body: { data: [{ public_id, cancellable: true, appointment: single.appointment, fees: [] }] },
  });
  marketplace.mockResponse(SEARCH, { body: { data: haircutPotential } });
  // Holds the answer back until respond is called, so that the customer can leave while the search
  // is still running.
  const respond = marketplace.holdResponse(SEARCH);
  await openMainStack(store, { MainTabs, BookingShow });
  await screen.findByLabelText('Reason for cancelling');
  await giveReason('wants_other_pro');
  await fireEvent.press(screen.getByRole('button', { name: 'Continue with another pro' }));
  // The search must have reached the server before the customer goes back, or nothing would be
  // pending.
  await waitFor(() => expect(requestsOf(SEARCH)).toHaveLength(1));
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(requestsOf(NEXT)).toHaveLength(1));
  respond();
  // The second request can only come after the search has been answered, which shows that the
  // refetch still happens although the modal's screen has been left.
  await waitFor(() => expect(requestsOf(NEXT)).toHaveLength(2));
});

it('hides an error as soon as the customer tries something else, and then shows the new one', async () => {
  const SEARCH = 'PUT /customer/potentials/potential_1/find_new_pro';
  const CANCEL = `DELETE /customer/orders/${public_id}/cancel`;
  const info = { public_id, cancellable: true, appointment: single.appointment, fees: [] };
  marketplace.mockResponse(INFO, { body: { data: [info] } });
  marketplace.mockResponse(SEARCH, { status: 422, body: { error: 'Search failed' } });
  marketplace.mockResponse(CANCEL, { status: 422, body: { error: 'Cancellation failed' } });
  await open({ ...single, potential_public_id: 'potential_1' });
  await screen.findByLabelText('Reason for cancelling');
  await giveReason('wants_other_pro');
  skipPressDelay();

  // While the answer is held back, the old error must already be gone. Without the hold, the new
  // error could replace it so fast that the test would not see the gap.
  const tryAndFail = async (button: string, route: string, error: string, oldError: string) => {
    const respond = marketplace.holdResponse(route);
    await fireEvent.press(screen.getByRole('button', { name: button }));
    await waitFor(() => expect(screen.queryByText(oldError)).toBeNull());
    respond();
    expect(await screen.findByText(error)).toBeVisible();
  };
  // Nothing has failed before the first attempt, so its check of the old error is trivial. The
  // next two attempts cover the change from search to cancellation and back.
  await tryAndFail('Continue with another pro', SEARCH, 'Search failed', 'Cancellation failed');
  await tryAndFail("I'd rather cancel", CANCEL, 'Cancellation failed', 'Search failed');
  await tryAndFail('Continue with another pro', SEARCH, 'Search failed', 'Cancellation failed');
});

it('offers only the sessions that can be cancelled, and shows the fee of the selected one', async () => {
  // The far date keeps the fee in force whenever the test runs. Amounts are in cents: 1250 is
  // shown as €12.50.
  const fees = [{ until: '2999-01-01 00:00:00', amount: 1250 }];
  // The three cases are a first session that can't be cancelled, a last one with a fee, and others
  // that are free.
  const infos = cleaningOrder.recurrence_orders?.map((session) => ({
    ...session,
    cancellable: session.public_id !== 'order_first',
    fees: session.public_id === 'order_last' ? fees : [],
  }));
  marketplace.mockResponse(INFO, { body: { data: infos } });
  await open(cleaningOrder);
  await fireEvent.press(await screen.findByRole('radio', { name: 'Only one session' }));
  await fireEvent.press(await screen.findByRole('radio', { name: /13 Jul/ }));
  expect(screen.queryByRole('radio', { name: /29 Jun/ })).toBeNull();
  // The session of 13 July is selected and costs nothing, so the fee may appear only after the
  // change to 27 July.
  expect(screen.queryByText(/cancellation fee/)).toBeNull();
  await fireEvent.press(screen.getByRole('radio', { name: /27 Jul/ }));
  expect(screen.getByText(/we will apply a cancellation fee of €12\.50/)).toBeVisible();
});

// Without the info, neither the fee nor the permission is known, so the error takes the place of
// the reasons.
it('does not offer to cancel an order if its conditions can’t be loaded', async () => {
  marketplace.mockResponse(INFO, { status: 500, body: { error: 'Out of order' } });
  await open(single);
  expect(await screen.findByText('Out of order')).toBeVisible();
  expect(screen.queryByLabelText('Reason for cancelling')).toBeNull();
});

it.each([
  [[], 'We are currently looking for your hairdresser.'],
  [['Anna'], 'We are checking Anna availabilities.'],
  [['Anna', 'Bob', 'Carl'], 'We are checking the availabilities of Anna, Bob and Carl.'],
])('explains which pros are asked: %j', async (names, text) => {
  const choices = names.map((first_name) => ({ pro: { first_name }, choice: 'only' }));
  // Dan is excluded by the customer, so he must not be named. In the first case he is the only
  // choice, and the text speaks of no particular pro.
  const unwanted = { pro: { first_name: 'Dan' }, choice: 'except' };
  await open({ ...haircutPotential, pro_choices: [...choices, unwanted] as BookingProChoice[] });
  await giveReason('confused_about_next_step');
  await waitFor(() => expect(screen.getByText(new RegExp(text))).toBeVisible());
});
