/*
 * Runs the flow for an unanswered exclusive request through the app, against a simulated
 * marketplace. Most tests change the request or the responses first, then open the booking from
 * its notification and check what the customer sees. The marketplace state is shared with the app,
 * so a test can also change the request after the app has loaded it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Potential } from '@tolvik/sandbox/bookings/records';
import { BOOKINGS_QUERY_KEY } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { openBooking } from '@/testing/openBooking';
import { closePhone, marketplace, openCamillesPhone } from '@/testing/phone';

const QUESTION = 'How do you wish to proceed?';
const ACCEPT_OTHER_PROS = 'PUT /customer/potentials/:id/exclusive_accept_other_pros';

beforeEach(openCamillesPhone);
afterEach(closePhone);

/** Opens the notification that Mei, the only requested pro, does not answer. */
const openNotification = async (changes: Partial<Potential> = {}) => {
  const haircut = marketplace.state.potentials.findLast(({ details }) => details.universe === 'haircut');
  // The changes are spread last, so that a case can replace the exclusive choice itself, as
  // `proChoices: []` does.
  Object.assign(haircut ?? {}, { proChoices: [{ pro: 'pro_mei', choice: 'only' }], ...changes });
  await openBooking('haircut', [], { notification: 'proposal_exclusive_pro_no_response' });
  await screen.findByText('My request');
};

// Both cases share the same expectations: with a dropped response, the customer must still end up
// with the confirmation and without the question.
it.each([
  ['', () => {}],
  [', even if the response is lost', () => marketplace.injectFault(ACCEPT_OTHER_PROS, { drop: true })],
])('asks once whether to contact other pros%s', async (_, prepare) => {
  prepare();
  await openNotification();
  expect(screen.getByRole('heading', { name: 'Mei is unavailable' })).toBeVisible();
  expect(screen.getByText('Only with Mei')).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText(/Your request to change has been received/)).toBeVisible();
  expect(screen.queryByText('Only with Mei')).toBeNull();
  // Newly fetched booking data must not bring the question back.
  await act(() => queryClient.refetchQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));
  expect(screen.queryByText(QUESTION)).toBeNull();
});

it('shows the order if a pro has accepted meanwhile', async () => {
  await openNotification();
  const request = marketplace.state.potentials.findLast(({ details }) => details.universe === 'haircut');
  // The app has already loaded the request here, so the dialog on the screen is outdated by the
  // time Confirm is pressed.
  Object.assign(request ?? {}, { proChoices: [] });
  marketplace.state.events.proAccepts(String(request?.public_id));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('About me')).toBeVisible();
});

it('shows the error if other pros can’t be asked', async () => {
  marketplace.mockResponse(ACCEPT_OTHER_PROS, { status: 503, body: { errors: ['Too late'] } });
  await openNotification();
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Too late')).toBeVisible();
  // The dialog is gone despite the failure, because it closes before the request is sent. Only the
  // alert tells about the error.
  expect(screen.queryByText(QUESTION)).toBeNull();
});

it('opens the cancellation dialog if the customer chooses to cancel', async () => {
  await openNotification();
  await fireEvent.press(screen.getByRole('radio', { name: 'Cancel my booking' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Why are you cancelling?')).toBeVisible();
});

// The notification stays the same in these cases. Each one targets a different condition of
// isWaitingForExclusivePro: the switch flag, the pending status and the exclusive choice.
it.each<[string, Partial<Potential>]>([
  ['was already sent to other pros', { switchedToOtherPros: true }],
  ['has ended', { stage: 'No Pros' }],
  ['is open to all pros', { proChoices: [] }],
])('does not ask if the request %s', async (_, changes) => {
  await openNotification(changes);
  expect(screen.queryByText(QUESTION)).toBeNull();
});
