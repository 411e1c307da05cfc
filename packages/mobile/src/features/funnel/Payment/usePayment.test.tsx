/*
 * Books and pays through the real recap logic, against a simulated marketplace and payment
 * service. Each test prepares the basket and the answers of the bank or the marketplace, presses
 * the buttons a customer would press, then compares the bookings made with the payments sent. Most
 * cases are about retries: they check when a confirmed payment must be used again and when a new
 * one is needed, so that nobody pays twice. Shared state is set up before each test and closed
 * after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { setCurrentCountry } from '@tolvik/common/country';
import { setAuthorizationToken } from '@/core/http/client';
import { CREDIT_CARDS_QUERY_KEY } from '@/data/queries/creditCards';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { PaymentMethods } from '@/features/basket/shared/payment/PaymentMethods/PaymentMethods';
import { SameSessionModal } from '@/features/basket/shared/payment/SameSessionModal';
import { isSendingBookingNow } from '@/features/basket/shared/payment/useSendBooking';
import { payment } from '@/integrations/payment/payment';
import { standIns } from '@/integrations/standIns';
import { navigationRef } from '@/navigation/navigationRef';
import { findUnsurchargedAppointment } from '@/testing/findUnsurchargedAppointment';
import { openMainStack } from '@/testing/openMainStack';
import { callsTo, closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { useRecapCreation } from '../Recap/creation/useRecapCreation';

/** A reduced recap that only contains the payment. */
function Recap() {
  // Uses the same hook as the real screen, so the tests cover its logic without the rest of the
  // layout.
  const { paymentMethods, sameSessionModal, errors, bookButton } = useRecapCreation();
  return (
    <>
      <PaymentMethods {...paymentMethods} />
      <SameSessionModal {...sameSessionModal} />
      <Alert type="error" content={errors} />
      <Button {...bookButton}>Book</Button>
    </>
  );
}

/**
 * The exact prices expected below, such as 3700, depend on this service and on an appointment
 * without a surcharge.
 */
const BASKET = {
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  basketContent: [{ reference: 'woman', prestations: ['woman_cut'] }],
  appointment: findUnsurchargedAppointment(),
} as const;

/**
 * Waits until the button is neither disabled nor busy, because a press before that would do
 * nothing.
 */
const findBookButton = () => screen.findByRole('button', { name: 'Book', disabled: false, busy: false });
const book = async () => fireEvent.press(await findBookButton());
/**
 * Counts only the bookings that the marketplace has received from the test customer. Tests compare
 * it with the count at the start, so existing bookings don't matter.
 */
const countBookings = () =>
  marketplace.state.potentials.filter(
    ({ customer, stage }) => customer === 'cus_camille' && stage === 'Received',
  ).length;
const ignoreWarning = async () =>
  fireEvent.press(await screen.findByRole('button', { name: 'Yes, book', disabled: false }));
/**
 * This text stands for the booking screen, which opens after a success.
 */
const waitForNewBooking = () => screen.findByText('The new booking');

let bookingsBefore: number;

beforeEach(async () => {
  jest.spyOn(payment, 'isApplePaySupported').mockResolvedValue(true);
  await openCamillesPhone();
  // The catalogue and the config must be there before a recap can show a price.
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: BASKET });
  // Counted last, once the phone and its marketplace are ready.
  bookingsBefore = countBookings();
});
afterEach(closePhone);

/**
 * The other two screens are plain texts: one shows that a booking succeeded, the other gives the
 * customer somewhere else to go.
 */
const openRecap = () =>
  openMainStack(store, {
    BookingShow: 'The new booking',
    BookingMessages: 'Another booking',
    Recap,
  });
/**
 * Merges the given fields into the basket and leaves the others as they are.
 */
const changeBasket = (payload: object) =>
  act(() => store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload }));

const typeNewCard = async () => {
  await fireEvent.press(await screen.findByRole('radio', { name: /Add a card/ }));
  await fireEvent.changeText(screen.getByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
};
const CREATION = 'POST /customer/potentials';
const VALIDATION = 'POST /customer/potentials/validate';
/**
 * This 422 is not a final refusal: it asks the app to confirm the payment with the secret, then to
 * send the booking again.
 */
const CONFIRMATION_REQUIRED = {
  status: 422,
  body: { errors: ['Confirm it'], requires_action: true, payment_intent_client_secret: 'pi_1_secret' },
};
/**
 * One pair per creation request, in order: the payment method, then the payment intent. A card
 * sent for the first time gives ['pm_camille', undefined], and a payment confirmed afterwards
 * gives [undefined, 'pi_new'].
 */
const sentPayments = () =>
  requestsOf(CREATION).map(({ body }) => {
    const { potential } = body as { potential: Record<string, unknown> };
    return [potential.stripe_payment_method_id, potential.stripe_payment_intent_id];
  });

const payWithApplePay = async () => {
  await fireEvent.press(await screen.findByRole('radio', { name: 'Apple Pay' }));
  await book();
};
/** The arguments of each call to the payment service. */
const readPaymentArgs = (name: string) =>
  standIns.calls.filter(({ operation }) => operation === name).map(({ args }) => args);
/** What the marketplace and Apple Pay received. */
const readApplePayRequests = () => [
  ...requestsOf('POST /customer/potentials/payment_intents').map(
    ({ body }) => (body as { payment_intent: object }).payment_intent,
  ),
  ...readPaymentArgs('confirmApplePay').flat(),
];

describe('a booking is made and paid once', () => {
  beforeEach(async () => {
    // Opened here and not in the outer setup, because the tests after this group must change the
    // marketplace or the basket before the recap loads.
    await openRecap();
  });

  it('with a saved card, even if the customer presses twice', async () => {
    // The response is held, so that the second press comes while the first request is still open.
    const respond = marketplace.holdResponse(CREATION);
    const button = await findBookButton();
    await fireEvent.press(button);
    skipPressDelay();
    await fireEvent.press(button);
    respond();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 1);
    expect(sentPayments()).toEqual([['pm_camille', undefined]]);
    // The basket is emptied after the booking, so that the same services can't be booked again by
    // accident.
    expect(store.getState().basket.basketContent).toEqual([]);
    const messengerEvents = standIns.calls.filter(({ args }) => args[0] === 'booking_created_haircut');
    expect(messengerEvents).toHaveLength(2);
  });

  it('with Apple Pay, at the member price', async () => {
    await payWithApplePay();
    await waitForNewBooking();
    expect(requestsOf(VALIDATION)[0]?.body).toMatchObject({ potential: { total_price: 3700 } });
    expect(sentPayments()).toEqual([['pm_new', 'pi_new']]);
    // The same price goes out in two forms: 3700 cents to the marketplace and the text '37.00' to
    // Apple Pay.
    expect(readApplePayRequests()).toEqual([
      expect.objectContaining({ amount: 3700, currency: 'EUR', universe: 'haircut', zip_code: '75009' }),
      expect.stringMatching(/^pi_.+_secret$/),
      {
        cartItems: [{ label: 'Tolvik', amount: '37.00' }],
        merchantCountryCode: 'FR',
        currencyCode: 'EUR',
      },
    ]);
  });

  it('never for a service that has disappeared from the catalogue', async () => {
    // Wait for the button before changing the basket, so that the service disappears from a recap
    // that was already valid.
    await findBookButton();
    await changeBasket({ basketContent: [{ reference: 'woman', prestations: ['retired_service'] }] });
    await payWithApplePay();
    await screen.findByText(/unknown error/);
    // Neither a payment intent nor an Apple Pay confirmation was requested, so the customer can't
    // be charged.
    expect(readApplePayRequests()).toEqual([]);
  });

  it('with a card whose bank asks for two confirmations', async () => {
    // The first two requests are answered with a demand for confirmation, and only the third makes
    // the booking.
    marketplace.mockResponse(CREATION, { ...CONFIRMATION_REQUIRED, times: 2 });
    await book();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 1);
    expect(readPaymentArgs('handleNextAction')).toEqual([['pi_1_secret'], ['pi_1_secret']]);
    // The first request, which carries the saved card, is left out. The two that follow each
    // confirmation carry only the payment intent.
    expect(sentPayments().slice(1)).toEqual([
      [undefined, 'pi_new'],
      [undefined, 'pi_new'],
    ]);
  });

  it('with another card, after the customer refused the first payment at their bank', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    standIns.payment.answer('handleNextAction', { error: 'You refused it' });
    await book();
    await screen.findByText('You refused it');

    await typeNewCard();
    // The new card is refused as well, which shows that the first error gives way to the second.
    marketplace.state.events.bankRefuses();
    await book();
    await screen.findByText(/your bank declined the payment/);
    expect(screen.queryByText('You refused it')).toBeNull();

    await book();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 1);
    // The card is sent without an intent: the payment that the customer refused must not be used
    // again.
    expect(sentPayments().at(-1)).toEqual(['pm_new', undefined]);
  });

  it('with another card, after the bank declined a confirmed payment', async () => {
    marketplace.mockResponse(CREATION, { ...CONFIRMATION_REQUIRED, times: 1 });
    marketplace.state.events.bankRefuses();
    await book();
    await screen.findByText(/your bank declined the payment/);
    await typeNewCard();
    await book();
    await waitForNewBooking();
    // The second request carries the confirmed payment, which the bank declines. The third must
    // drop it and start again with the new card.
    expect(sentPayments()).toEqual([
      ['pm_camille', undefined],
      [undefined, 'pi_new'],
      ['pm_new', undefined],
    ]);
  });

  it('even if the response gets lost, because the next press shows a warning first', async () => {
    // The marketplace still makes the booking and only its answer is lost, which is the case where
    // a blind retry would book twice.
    const reconnect = marketplace.injectFault(CREATION, { drop: true });
    await book();
    await screen.findByText(/network/i);
    reconnect();
    await book();
    await fireEvent.press(await screen.findByText('Back'));
    await findBookButton();
    expect(countBookings()).toBe(bookingsBefore + 1);
    // The second press stopped at the warning, so it sent no creation request.
    expect(sentPayments()).toHaveLength(1);
  });

  it('and a second time if the customer ignores the warning about the first booking', async () => {
    const reconnect = marketplace.injectFault(CREATION, { drop: true });
    await payWithApplePay();
    await screen.findByText(/network/i);
    reconnect();
    await book();
    await ignoreWarning();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 2);
    // The first Apple Pay payment belongs to the first booking, so the second booking needs its
    // own confirmation.
    expect(callsTo('payment').filter((call) => call === 'confirmApplePay')).toHaveLength(2);
  });

  // One press sends two requests. The first is told to confirm the payment, and the second, with
  // the confirmed payment, gets the 503. The mock added last therefore has to answer first.
  const payWithoutResponse = async () => {
    marketplace.mockResponse(CREATION, { status: 503, body: {}, times: 1 });
    marketplace.mockResponse(CREATION, { ...CONFIRMATION_REQUIRED, times: 1 });
    await book();
    await waitFor(() => expect(sentPayments()).toHaveLength(2));
  };

  it('even if the response gets lost after the confirmation, because the next try reuses the payment', async () => {
    await payWithoutResponse();
    // The retry fails before it reaches the creation, and this must not make the app forget the
    // confirmed payment.
    marketplace.mockResponse(VALIDATION, { status: 500, body: { errors: ['Try later'] }, times: 1 });
    await book();
    await screen.findByText('Try later');
    await typeNewCard();
    await book();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 1);
    // The confirmed payment wins over the card typed since then. Paying with that card would leave
    // the customer with two payments for one booking.
    expect(sentPayments().at(-1)).toEqual([undefined, 'pi_new']);
    expect(callsTo('payment').filter((call) => call !== 'isApplePaySupported')).toEqual(['handleNextAction']);
  });

  const massage = (prestation: string) => ({
    universe: 'massage',
    basketContent: [{ reference: 'massage_woman', prestations: [prestation] }],
  });
  const promotion = { ...INITIAL_BASKET.promotion, code: 'WELCOME10', success: true, amount: 1000 };

  // Each row changes one part of a booking whose payment was already confirmed. That payment was
  // made for the old details, so the saved card must be sent again without the intent. The service
  // row stays within massage and changes only the prestation.
  it.each([
    ['price', { promotion }],
    ['service', massage('foot_reflexology_60')],
    ['hour', { appointment: { primary: BASKET.appointment.primary.add(1, 'hour'), secondary: [] } }],
    ['address', { address: { address: '3 Rue Lepic, 75018 Paris', zip_code: '75018' } }],
  ])('even if the first response gets lost, with a new payment for another %s', async (_, change) => {
    await changeBasket(massage('relaxing_massage_60'));
    await payWithoutResponse();
    await changeBasket(change);
    await book();
    await waitForNewBooking();
    expect(sentPayments().at(-1)).toEqual(['pm_camille', undefined]);
  });

  it('or not at all if the bank confirms the payment after a sign-out', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    // The confirmation takes a moment, which leaves time to change the customer before it ends.
    standIns.payment.answer('handleNextAction', { after: 100 });
    await book();
    await waitFor(() => expect(callsTo('payment')).toContain('handleNextAction'));
    setAuthorizationToken('the token of the next customer');
    await waitFor(() => expect(isSendingBookingNow()).toBe(false));
    // Checked once the sending has ended: the confirmed payment was not sent under the next
    // customer's token.
    expect(sentPayments()).toHaveLength(1);
  });

  it('without leaving its payment in the basket of another booking', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    standIns.payment.answer('handleNextAction', { after: 100 });
    await book();
    await waitFor(() => expect(callsTo('payment')).toContain('handleNextAction'));
    // Set only after the confirmation has started, so that it fails the second request. A failure
    // at this point is what would normally keep the payment for a retry.
    marketplace.mockResponse(CREATION, { status: 503, body: {} });
    await act(() => store.dispatch(actions.basket.reset('massage')));
    await waitFor(() => expect(isSendingBookingNow()).toBe(false));
    expect(sentPayments()).toHaveLength(2);
    // The basket now holds a massage, so the haircut's payment must not be stored in it.
    expect(store.getState().basket.paymentInfos).toEqual({});
  });

  it('even if the customer has left the screen', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    const respond = marketplace.holdResponse(CREATION);
    await book();
    await act(() => navigationRef.goBack());
    // Going back is blocked while the booking is being sent, but navigating to another screen is
    // not.
    expect(navigationRef.getCurrentRoute()?.name).toBe('Recap');
    await act(() => navigationRef.navigate('BookingMessages' as never));
    await act(() => store.dispatch(actions.basket.reset('massage')));
    respond();
    await waitForNewBooking();
    expect(countBookings()).toBe(bookingsBefore + 1);
    // The basket was reset to massage during the request, yet the booking keeps the service that
    // was on screen when the customer pressed.
    expect(marketplace.state.potentials.at(-1)?.details.universe).toBe('haircut');
  });
});

// Each row gives the payment operation that must run and its arguments. A setup intent needs a
// secret from the marketplace, whereas creating a payment method takes no argument here.
it.each([
  ['blocked in advance', false, 'createPaymentMethod', []],
  ['only charged later', true, 'confirmSetupIntent', [expect.stringMatching(/^seti_.+_secret$/)]],
])('pays with a new card if the amount is %s', async (_, skipPreauthorization, operation, args) => {
  marketplace.state.checkout.skipPreauthorization = skipPreauthorization;
  await openRecap();
  await typeNewCard();
  // Holding the response gives the customer time to select the saved card while the new one is
  // being used.
  const respond = marketplace.holdResponse(CREATION);
  await book();
  await fireEvent.press(screen.getByRole('radio', { name: /1881/ }));
  // The payment service still reads the card field.
  expect(screen.getByDisplayValue('4242424242424242')).toBeOnTheScreen();
  respond();
  await waitForNewBooking();
  // The new card is paid with, although the saved one was selected during the request.
  expect(sentPayments()).toEqual([['pm_new', undefined]]);
  expect(callsTo('payment')).toEqual([operation]);
  expect(readPaymentArgs(operation)).toEqual([args]);
  expect(requestsOf(CREATION)[0]?.body).toMatchObject({
    potential: { preauthorization_skipped: skipPreauthorization },
  });
});

it('accepts a new card although the saved cards failed to load, and keeps it while they load again', async () => {
  const response = { status: 503, body: { error: 'Try later' } };
  const restore = marketplace.mockResponse('GET /customer/credit_cards', response);
  await openRecap();
  await screen.findByText('Try later');
  await fireEvent.changeText(screen.getByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
  restore();
  const respond = marketplace.holdResponse('GET /customer/credit_cards');
  // The braces keep the promise from being returned. Otherwise act would wait for a response that
  // is only released further down.
  await act(() => {
    queryClient.refetchQueries({ queryKey: CREDIT_CARDS_QUERY_KEY });
  });
  // The error stays during the reload and goes away only when the cards arrive.
  expect(screen.getByText('Try later')).toBeOnTheScreen();
  respond();
  await screen.findByRole('radio', { name: /1881/ });
  expect(screen.queryByText('Try later')).toBeNull();
  await book();
  await waitForNewBooking();
  // The typed card is still the chosen one after the saved card has appeared.
  expect(sentPayments()).toEqual([['pm_new', undefined]]);
});

it('pays once after a lost response if the marketplace warned from the start', async () => {
  marketplace.state.checkout.warnings = [{ code: 'busy_day', title: 'A busy day', description: '' }];
  await openRecap();
  // Unlike a dropped response, this 503 replaces the whole request, so the payment has not been
  // used for a booking.
  marketplace.mockResponse(CREATION, { status: 503, body: {}, times: 1 });
  await payWithApplePay();
  await ignoreWarning();
  await waitFor(() => expect(sentPayments()).toHaveLength(1));
  // The warning was already there before the first payment, so seeing it again doesn't prove that
  // a booking exists. The confirmed payment is therefore reused.
  await book();
  await ignoreWarning();
  await waitForNewBooking();
  expect(sentPayments()).toEqual([
    ['pm_new', 'pi_new'],
    ['pm_new', 'pi_new'],
  ]);
  // Two creation requests but a single Apple Pay confirmation: the customer approves the payment
  // once.
  expect(callsTo('payment').filter((call) => call === 'confirmApplePay')).toHaveLength(1);
});

it('charges Apple Pay in pounds in the United Kingdom', async () => {
  await openRecap();
  // Changed after the recap has opened, so the currency must not be fixed at that moment.
  setCurrentCountry('GB');
  await payWithApplePay();
  await waitFor(() => expect(sentPayments()).toHaveLength(1));
  expect(readApplePayRequests()).toEqual([
    expect.objectContaining({ currency: 'GBP', country_code: 'GB' }),
    expect.any(String),
    expect.objectContaining({ currencyCode: 'GBP', merchantCountryCode: 'GB' }),
  ]);
});

it('does not offer Apple Pay for a regular cleaning', async () => {
  await changeBasket({
    universe: 'cleaning',
    cleaningPrestation: regularCleaning,
    duration: 120,
    weekly_recurrence: 1,
  });
  await openRecap();
  // Wait for the loaded recap first, because the absence of Apple Pay would prove nothing on a
  // screen that is still loading.
  await findBookButton();
  expect(screen.queryByRole('radio', { name: 'Apple Pay' })).toBeNull();
});

it('keeps the half-typed card when Apple Pay appears', async () => {
  marketplace.state.creditCards = [];
  // Apple Pay is offered only after the validation has answered, so holding it leaves time to type
  // the card.
  const respond = marketplace.holdResponse(VALIDATION);
  await openRecap();
  await fireEvent.changeText(await screen.findByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
  respond();
  await screen.findByRole('radio', { name: 'Apple Pay' });
  // The new option must not take over the selection, since that would hide or clear the card
  // field.
  expect(screen.getByRole('radio', { name: 'Credit card' })).toBeSelected();
  expect(screen.getByDisplayValue('4242424242424242')).toBeOnTheScreen();
  await book();
  await waitForNewBooking();
  expect(sentPayments()).toEqual([['pm_new', undefined]]);
});
