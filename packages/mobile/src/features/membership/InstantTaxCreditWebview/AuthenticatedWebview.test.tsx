/*
 * Checks what customers see when a page of the customer area can't be opened. Five causes must
 * each show their error, from a broken connection to a page that fails to load, and the back
 * button must return to the booking.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { standIns } from '@/integrations/standIns';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { AuthenticatedWebview } from './AuthenticatedWebview';
import { InstantTaxCreditWebview } from './InstantTaxCreditWebview';

beforeEach(async () => {
  await openCamillesPhone();
  // Points the customer area at the sandbox server. The case without an address replaces this with
  // empty `routes`.
  store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: { routes: { customer_area: marketplace.url } } });
});
afterEach(closePhone);

/**
 * Renders the webview without the screen around it, so these cases need no booking in the route.
 */
const Page = () => <AuthenticatedWebview path="/" exitEvents={[]} onLeave={jest.fn()} />;

const SESSION = 'POST /session';
const expired = { status: 401, body: { error: 'Your session has expired' } };

it.each([
  ['the connection breaks', /^Network error/, () => marketplace.injectFault(SESSION, { drop: true })],
  ['the session has expired', expired.body.error, () => marketplace.mockResponse(SESSION, expired)],
  ['the server sends no cookie', /^An unknown error/, () => marketplace.mockResponse(SESSION, { body: {} })],
  [
    'the configuration has no address for the page',
    /^An unknown error/,
    () => store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: { routes: {} } }),
  ],
  ['the page fails to load', /^Network error/, () => standIns.fail('webView')],
])('shows an error when %s', async (_, reason, prepare) => {
  // Runs before the stack opens, so that the failure is in place when the screen mounts.
  prepare();
  await openMainStack(store, { InstantTaxCreditWebview: Page });
  await screen.findByText(reason);
});

it('leads back to the booking if the page fails to load', async () => {
  standIns.fail('webView');
  const { bookingId, bookingType } = findBooking(marketplace, 'cleaning');
  const booking = { public_id: bookingId, type: bookingType };
  await openMainStack(store, { InstantTaxCreditWebview, BookingShow: 'The booking' });
  // Passes the booking as a param, because without one the screen stays empty and has no back
  // button to press.
  await act(() => navigationRef.dispatch(StackActions.push('InstantTaxCreditWebview', { booking })));
  await fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BookingShow');
});
