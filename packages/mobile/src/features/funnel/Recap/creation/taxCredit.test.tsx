/*
 * Checks when the recap offers the instant tax credit, when it is selected by default, and what is
 * then sent with the booking. Each test signs in a customer, fills the basket, opens the recap in
 * the main stack and, where needed, books and reads the request that the test marketplace
 * received.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { actions } from '@/data/store/actions';
import { findUnsurchargedAppointment } from '@/testing/findUnsurchargedAppointment';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { Recap } from '../Recap';

/**
 * A complete basket for a regular cleaning, so that it passes the validation on opening. Tests
 * replace single fields through `choices`.
 */
const CLEANING: Partial<BasketState> = {
  universe: 'cleaning',
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  cleaningPrestation: regularCleaning,
  cleaningPrestationOptions: [],
  duration: 120,
  weekly_recurrence: 1,
  appointment: findUnsurchargedAppointment(),
};

/**
 * Basket and configuration must be ready before the screen opens, because the recap copies the
 * notes and validates the basket as soon as it mounts.
 */
const openRecap = async (choices: Partial<BasketState> = {}, customer = CAMILLE) => {
  await store.dispatch(actions.users.signin(customer));
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { ...CLEANING, ...choices } });
  await openMainStack(store, {
    BookingShow: 'The new booking',
    InstantTaxCreditWebview: 'An account for the credit',
    Recap,
  });
};

const findSwitch = () => screen.findByRole('switch', { name: 'Activate instant tax credit' });
/**
 * The button is disabled until the basket has been validated. Asking for an enabled one makes the
 * test wait for that.
 */
const book = async () =>
  fireEvent.press(await screen.findByRole('button', { name: 'Book my cleaning', disabled: false }));
/**
 * Reads the first booking request; the result is undefined if none was sent.
 */
const getSentBooking = () =>
  requestsOf('POST /customer/potentials').map(({ body }) => (body as { potential: object }).potential)[0];

beforeEach(openPhone);
afterEach(() => {
  // The settings are global, so the maintenance experiment would otherwise carry over to the next
  // test.
  window.standInSettings = undefined;
  return closePhone();
});

it('lets a customer who wants the tax credit create an account for it after booking', async () => {
  await openRecap();
  // The credit halves the price: €52.00 becomes €26.00.
  expect(screen.getByText(/Your sessions at/)).toHaveTextContent(/at €26.00, instead of €52.00/);
  expect(await findSwitch()).not.toBeChecked();
  await fireEvent.press(screen.getByText('Activate instant tax credit'));
  expect(await findSwitch()).toBeChecked();
  await book();
  // The customer wants the credit but has no account for it, so the web view opens in place of the
  // new booking.
  await screen.findByText('An account for the credit');
  expect(getSentBooking()).toMatchObject({ instant_tax_credit_interested: true });
});

it('selects the tax credit by default if the customer has an account for it', async () => {
  // The account must exist before the recap opens, as the default selection is checked without any
  // press.
  marketplace.state.events.taxCreditIsActivated('cus_camille');
  await openRecap();
  expect(await findSwitch()).toBeChecked();
  await book();
  await screen.findByText('The new booking');
  expect(getSentBooking()).toMatchObject({ instant_tax_credit_interested: true });
});

it('does not select the tax credit if the customer has no account for it', async () => {
  await openRecap();
  expect(await findSwitch()).not.toBeChecked();
  await book();
  await screen.findByText('The new booking');
  // The field is sent as an explicit false, not left out.
  expect(getSentBooking()).toMatchObject({ instant_tax_credit_interested: false });
});

it('shows a notice while the tax credit is under maintenance', async () => {
  // Set before the recap opens, so that the first render already shows the notice in place of the
  // switch.
  window.standInSettings = { experiments: { 'cst-instant-tax-credit-maintenance-mode': true } };
  await openRecap();
  expect(screen.getByText(/currently undergoing maintenance/)).toBeVisible();
  expect(screen.queryByRole('switch')).toBeNull();
});

// Either condition is enough to hide the section: the first row changes only the basket, the
// second only the customer.
it.each([
  ['a booking for another person', CAMILLE, { isBookingForSelf: false }],
  ['a customer in the United Kingdom', OLIVER, {}],
])('hides the tax credit for %s', async (_, customer, choices) => {
  await openRecap(choices, customer);
  expect(screen.queryByText('Instant tax credit')).toBeNull();
});
