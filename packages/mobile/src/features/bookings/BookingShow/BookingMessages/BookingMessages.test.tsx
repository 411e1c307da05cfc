/*
 * Tests the conversation of a booking against a simulated marketplace, which records requests and
 * can fail, hold or drop responses. Each test opens the screen for a booking found there, acts as
 * the customer, and checks the screen, the requests or the query cache. The renders share `store`
 * and `queryClient`, so a test can close the screen and open it again to see what survives.
 * `openCamillesPhone` and `closePhone` frame each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { AccessibilityInfo } from 'react-native';
import { BOOKINGS_QUERY_KEY } from '@/data/queries/bookingKeys';
import { isUnread, MESSAGES_QUERY_KEY } from '@/data/queries/messages';
import { queryClient } from '@/data/queries/queryClient';
import { pickPicture } from '@/integrations/pictures/pickPicture';
import { notifyOneSignalReceiveHandlers } from '@/integrations/push/pushService';
import { openKeyboard } from '@/testing/openKeyboard';
import { closePhone, listMessengerEvents, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { withProviders } from '@/testing/withProviders';
import { ANNOUNCEMENT_DELAY_MS } from '@/ui/alerts/useAnnouncement';
import { BookingShowTabsContext } from '../BookingShowTabsContext';
import { BookingMessages } from './BookingMessages';

jest.mock('@/integrations/pictures/pickPicture', () => ({ pickPicture: jest.fn() }));

const WRITE = 'POST /customer/orders/:id/messages';
const READ = 'GET /customer/orders/:id/messages';

/**
 * The result of `findBooking` serves as the context value and is also returned, which gives tests
 * the `bookingId` for events on the side of the pro.
 */
const open = async (universe: UniverseReference, events?: string[]) => {
  const booking = findBooking(marketplace, universe, events);
  const view = await render(
    <NavigationContainer>
      <BookingShowTabsContext value={booking}>
        <BookingMessages />
      </BookingShowTabsContext>
    </NavigationContainer>,
    withProviders(store),
  );
  return { ...view, ...booking };
};

/**
 * Looks the field up anew on each use, since a refetch or a reopened screen may have replaced the
 * earlier element.
 */
const findField = () => screen.findByPlaceholderText('Message for Fatou?');
const write = async (text: string) => fireEvent.changeText(await findField(), text);
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send message' }));
const countRequests = (method: string, path: RegExp) =>
  marketplace.requests.filter((request) => request.method === method && path.test(request.path)).length;
/**
 * The `$` leaves out longer paths, such as those that end in `mark_as_read`.
 */
const countSent = () => countRequests('POST', /messages$/);

beforeEach(openCamillesPhone);
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

it('keeps the text until it is sent, also after an error, a refetch or a closed screen', async () => {
  // `times: 1` limits the error to the first attempt, so the same text can go through when it is
  // sent again below.
  marketplace.mockResponse(WRITE, { status: 500, body: { error: 'Out of order' }, times: 1 });
  const { unmount } = await open('cleaning');
  await write('The code is 12A34');
  await send();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');

  // Resetting drops the cached data, unlike an invalidation, so the draft must survive without it.
  await act(() => queryClient.resetQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));
  expect(await findField()).toHaveDisplayValue('The code is 12A34');
  await unmount();
  await open('cleaning');
  expect(await findField()).toHaveDisplayValue('The code is 12A34');

  await send();
  await screen.findByText('The code is 12A34');
  expect(await findField()).toHaveDisplayValue('');
  expect(screen.queryByRole('alert')).toBeNull();

  // The earlier message with the same text must not count as the new one.
  marketplace.mockResponse(WRITE, { status: 500, body: { error: 'Out of order' }, times: 1 });
  await write('The code is 12A34');
  await send();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
});

it('sends the next message while one is on its way, and ignores blank ones', async () => {
  await open('cleaning');
  // The count of 2 further down covers this case: a request for the blank text would make it 3.
  await write('  \n');
  await send();
  // The response stays pending until `respond()` is called, so "One" must appear and the field
  // must empty before the server has answered.
  const respond = marketplace.holdResponse(WRITE);
  await write('One');
  await send();
  expect(await screen.findByText('One')).toBeVisible();
  expect(await findField()).toHaveDisplayValue('');
  skipPressDelay();
  await write('Two & <b>three</b>');
  await send();
  expect(await screen.findByText('Two & <b>three</b>')).toBeVisible();
  await waitFor(() => expect(countSent()).toBe(2));
  respond();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  // Once nothing is being sent, a text found twice would mean that a local copy had stayed beside
  // the one from the server.
  for (const text of ['One', 'Two & <b>three</b>']) expect(screen.getAllByText(text)).toHaveLength(1);
  expect(listMessengerEvents().filter((event) => event === 'send_message')).toHaveLength(2);
});

it('puts a refused text back in front of what was typed since, and shows the reason until the next attempt', async () => {
  await open('cleaning');
  marketplace.mockResponse(WRITE, { status: 422, body: { errors: ['Be polite'] }, times: 1 });
  // Holding the refusal gives time to type "Please" first. The refused "Hurry up" then returns on
  // a line of its own before it.
  const respond = marketplace.holdResponse(WRITE);
  await write('Hurry up');
  await send();
  await write('Please');
  respond();
  expect(await screen.findByText('Be polite')).toBeVisible();
  expect(await findField()).toHaveDisplayValue('Hurry up\nPlease');
  // `queryByText` does not look at the value of an input, so this checks that the message has left
  // the conversation.
  expect(screen.queryByText('Hurry up')).toBeNull();
  skipPressDelay();
  await send();
  await waitFor(() => expect(screen.queryByText('Be polite')).toBeNull());
});

it('does not take the same text from the pro for a message that was lost', async () => {
  const { bookingId } = await open('cleaning');
  // Waits for an existing message, so that the conversation has loaded before the pro writes the
  // same words.
  await screen.findByText(/produit pour les vitres/);
  marketplace.mockResponse(WRITE, { status: 503 });
  marketplace.state.events.proWrites(bookingId, 'See you soon!');
  await write('See you soon!');
  await send();
  await screen.findByRole('alert');
  // The words are now in the conversation, but from the pro. The customer's own text still counts
  // as unsent and must stay in the field.
  expect(await findField()).toHaveDisplayValue('See you soon!');
});

it('removes a picture that could not be sent, and shows the error', async () => {
  const picture = { uri: 'data:image/png;base64,AAAA', type: 'image/png', name: 'door.png' };
  // The mocked picker returns the picture at once, so pressing the gallery button needs no device
  // dialog.
  jest.mocked(pickPicture).mockResolvedValue(picture);
  await open('cleaning');
  await screen.findByText(/produit pour les vitres/);
  marketplace.mockResponse(WRITE, { status: 503, body: { error: 'Out of order' }, times: 1 });
  await fireEvent.press(screen.getByRole('button', { name: /gallery/ }));
  expect(await screen.findByText('Out of order')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Photo in this message' })).toBeNull();
});

it('keeps a corrected text that fails, even if the first one was sent without a response', async () => {
  await open('cleaning');
  await screen.findByText(/produit pour les vitres/);
  // With reads dropped as well, the app cannot find out from the conversation what became of the
  // first text. Each returned function lifts its fault.
  const [acceptMessages, acceptReads] = [WRITE, READ].map((route) =>
    marketplace.injectFault(route, { drop: true }),
  );
  await write('The code is 1234');
  await send();
  await screen.findByRole('alert');

  acceptMessages?.();
  marketplace.mockResponse(WRITE, { status: 500, body: { error: 'Out of order' }, times: 1 });
  const respond = marketplace.holdResponse(WRITE);
  await write('The code is 5678');
  await send();
  // The dropped attempt counts too: "1234" is the first request and "5678" the second.
  await waitFor(() => expect(countSent()).toBe(2));
  // Reads must work again before the second response comes, so that the app can load the
  // conversation when it handles the error. A stored "1234" must not pass for the failed "5678".
  acceptReads?.();
  respond();
  expect(await screen.findByText('Out of order')).toBeVisible();
  expect(await findField()).toHaveDisplayValue('The code is 5678');
});

it('tells screen readers that a message has been sent, but not when the conversation opens', async () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const { unmount } = await open('cleaning');
  await write('One');
  await send();
  // The announcement comes after a delay, hence a time-out above the default of one second.
  await waitFor(() => expect(announce.mock.calls).toEqual([['Message sent', { queue: true }]]), {
    timeout: 5000,
  });
  await unmount();
  await open('cleaning');
  await findField();
  // Waits out the delay, because an unwanted announcement would otherwise come after the check and
  // go unnoticed.
  await act(() => new Promise((resolve) => setTimeout(resolve, ANNOUNCEMENT_DELAY_MS)));
  expect(announce).toHaveBeenCalledTimes(1);
});

it('shows a sent message once even if a refetch returns it first', async () => {
  await open('cleaning');
  await screen.findByText(/produit pour les vitres/);
  const respond = marketplace.holdResponse(WRITE);
  await write('The code is 12A34');
  await send();
  // The request must have reached the marketplace before the reset, or the refetch could not
  // return the new message.
  await waitFor(() => expect(countSent()).toBe(1));
  await act(() => queryClient.resetQueries({ queryKey: [BOOKINGS_QUERY_KEY] }));
  await findField();
  // The refetch has to finish before the response is released; this gives the order that the test
  // is about.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  respond();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(screen.getAllByText('The code is 12A34')).toHaveLength(1);
});

it('marks the message of the pro as read once', async () => {
  await open('cleaning');
  await screen.findByText(/produit pour les vitres/);
  await waitFor(() => expect(countRequests('PUT', /mark_as_read$/)).toBe(1));
  // Without cached messages the expression is undefined, not false, so this also waits for them to
  // be there.
  await waitFor(() =>
    expect(queryClient.getQueryData<BookingMessage[]>(MESSAGES_QUERY_KEY)?.some(isUnread)).toBe(false),
  );
  // Counted again after the cache has changed, to catch a second request caused by that change.
  expect(countRequests('PUT', /mark_as_read$/)).toBe(1);
});

it('shows a new message when its push arrives', async () => {
  const { bookingId: id } = await open('cleaning');
  await screen.findByText(/produit pour les vitres/);
  marketplace.state.events.proWrites(id, 'See you soon!');
  // The payload carries the ID of the open booking, which ties the push to this conversation.
  const additionalData = { type: 'order', event: 'new_message', id };
  await act(() => notifyOneSignalReceiveHandlers({ additionalData }));
  expect(await screen.findByText('See you soon!')).toBeVisible();
});

it('keeps the field above the keyboard', async () => {
  await open('cleaning');
  await findField();
  expect(await openKeyboard()).toHaveLength(1);
});

it('shows a loader until the messages arrive', async () => {
  // A haircut is still a request here, so its messages come from the route for potentials, not the
  // one for orders.
  const respond = marketplace.holdResponse('GET /customer/potentials/:id/messages');
  await open('haircut');
  await screen.findByLabelText('Messages');
  expect(screen.getByLabelText(/^Loading/)).toBeVisible();
  respond();
  await screen.findByText('Request registered');
  expect(screen.queryByLabelText(/^Loading/)).toBeNull();
});

it('has no input field for a request', async () => {
  await open('haircut');
  // Wait for the content first: while the messages load, a missing field would prove nothing.
  await screen.findByText('Request registered');
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Send message' })).toBeNull();
});
