import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { setCurrentCountry } from '@tolvik/common/country';
import { useEffect, useEffectEvent } from 'react';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { actions } from '@/data/store/actions';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { PaymentMethods } from '@/features/basket/shared/payment/PaymentMethods/PaymentMethods';
import { usePayment } from '@/features/basket/shared/payment/usePayment';
import { payment } from '@/integrations/payment/payment';
import { standIns } from '@/integrations/standIns';
import { navigationRef } from '@/navigation/navigationRef';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { findUnsurchargedAppointment } from '../../../../jest/findUnsurchargedAppointment';
import { openMainStack } from '../../../../jest/openMainStack';
import {
  callsTo,
  closePhone,
  marketplace,
  openCamillesPhone,
  requestsOf,
  store,
} from '../../../../jest/phone';
import { skipPressDelay } from '../../../../jest/skipPressDelay';
import { SameSessionModal } from '../shared/validation/SameSessionModal';
import { useBook } from '../shared/validation/useBook';
import { usePotentialCreation } from '../shared/validation/usePotentialCreation';

/** The end of the funnel, with nothing but its payment. */
function Recap() {
  const cards = useFetchCreditCards();
  const payment = usePayment({
    ...cards,
    currentScreen: 'Recap',
    isRecurring: useAppSelector(isRecurringCleaningSelector),
    shouldNavigateToITCWebViewOnSuccess: false,
  });
  const check = usePotentialCreation();
  const { book, canBook, isValidating, validationErrors, sameSessionModal } = useBook({
    pay: payment.submitPayment,
    currentScreen: 'Recap',
  });
  const checkFirst = useEffectEvent(check.startValidation);
  useEffect(() => checkFirst(), []);
  return (
    <>
      <PaymentMethods {...cards} {...payment} />
      <SameSessionModal {...sameSessionModal} />
      <Alert type="error" content={[...payment.paymentErrors, ...validationErrors]} />
      <Button
        isDisabled={payment.isSubmitPaymentDisabled || !canBook}
        isLoading={payment.isPaymentLoading || isValidating}
        onPress={book}
      >
        Book
      </Button>
    </>
  );
}

const BASKET = {
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  basketContent: [{ reference: 'woman', prestations: ['woman_cut'] }],
  appointment: findUnsurchargedAppointment(),
} as const;

const findBookButton = () => screen.findByRole('button', { name: 'Book', disabled: false, busy: false });
const book = async () => fireEvent.press(await findBookButton());
const countBookings = () =>
  marketplace.state.potentials.filter(
    ({ customer, stage }) => customer === 'cus_camille' && stage === 'Received',
  ).length;
const arrive = () => screen.findByText('The new booking');

let before: number;

beforeEach(async () => {
  jest.spyOn(payment, 'isApplePaySupported').mockResolvedValue(true);
  await openCamillesPhone();
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: BASKET });
  before = countBookings();
});
afterEach(closePhone);

const openRecap = () =>
  openMainStack(store, {
    BookingShow: 'The new booking',
    BookingMessages: 'Another booking',
    Recap,
  });
const changeBasket = (payload: object) =>
  act(() => store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload }));

const typeNewCard = async () => {
  await fireEvent.press(await screen.findByRole('radio', { name: /Add a card/ }));
  await fireEvent.changeText(screen.getByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
};
const CREATION = 'POST /customer/potentials';
const VALIDATION = 'POST /customer/potentials/validate';
const ASKS = {
  status: 422,
  body: { errors: ['Confirm it'], requires_action: true, payment_intent_client_secret: 'pi_1_secret' },
};
const sentPayments = () =>
  requestsOf(CREATION).map(({ body }) => {
    const { potential } = body as { potential: Record<string, unknown> };
    return [potential.stripe_payment_method_id, potential.stripe_payment_intent_id];
  });

const payWithWallet = async () => {
  await fireEvent.press(await screen.findByRole('radio', { name: 'Apple Pay' }));
  await book();
};
/** What the marketplace and the wallet were asked for. */
const readWallet = () => [
  ...requestsOf('POST /customer/potentials/payment_intents').map(
    ({ body }) => (body as { payment_intent: object }).payment_intent,
  ),
  ...standIns.calls.filter(({ operation }) => operation === 'confirmApplePay').map(({ args }) => args[1]),
];

describe('a booking is made and paid once', () => {
  beforeEach(async () => {
    await openRecap();
  });

  it('with a saved card, however often the customer presses', async () => {
    const answer = marketplace.holdResponse(CREATION);
    const button = await findBookButton();
    await fireEvent.press(button);
    skipPressDelay();
    await fireEvent.press(button);
    answer();
    await arrive();
    expect(countBookings()).toBe(before + 1);
    expect(sentPayments()).toEqual([['pm_camille', undefined]]);
    const messengerEvents = standIns.calls.filter(({ args }) => args[0] === 'booking_created_haircut');
    expect(messengerEvents).toHaveLength(2);
  });

  it("with the phone's wallet, for the price of a member", async () => {
    await payWithWallet();
    await arrive();
    expect(sentPayments()).toEqual([['pm_new', 'pi_new']]);
    expect(readWallet()).toEqual([
      expect.objectContaining({ amount: 3700, currency: 'EUR', universe: 'haircut', zip_code: '75009' }),
      {
        cartItems: [{ label: 'Tolvik', amount: '37.00' }],
        merchantCountryCode: 'FR',
        currencyCode: 'EUR',
      },
    ]);
  });

  it('with a card whose bank asks twice', async () => {
    marketplace.mockResponse(CREATION, { ...ASKS, times: 2 });
    await book();
    await arrive();
    expect(countBookings()).toBe(before + 1);
    expect(callsTo('payment').filter((call) => call === 'handleNextAction')).toHaveLength(2);
    expect(sentPayments().slice(1)).toEqual([
      [undefined, 'pi_new'],
      [undefined, 'pi_new'],
    ]);
  });

  it('with another card, once the customer has refused the first one at their bank', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    standIns.payment.answer('handleNextAction', { error: 'You refused it' });
    await book();
    await screen.findByText('You refused it');

    await typeNewCard();
    marketplace.state.events.bankRefuses();
    await book();
    await screen.findByText(/your bank declined the payment/);
    expect(screen.queryByText('You refused it')).toBeNull();

    await book();
    await arrive();
    expect(countBookings()).toBe(before + 1);
    expect(sentPayments().at(-1)).toEqual(['pm_new', undefined]);
  });

  it('with another card, once the bank has refused what the customer confirmed', async () => {
    marketplace.mockResponse(CREATION, { ...ASKS, times: 1 });
    marketplace.state.events.bankRefuses();
    await book();
    await screen.findByText(/your bank declined the payment/);
    await typeNewCard();
    await book();
    await arrive();
    expect(sentPayments()).toEqual([
      ['pm_camille', undefined],
      [undefined, 'pi_new'],
      ['pm_new', undefined],
    ]);
  });

  it('although the answer gets lost: the customer is warned first', async () => {
    const connect = marketplace.injectFault(CREATION, { drop: true });
    await book();
    await screen.findByText(/network/i);
    connect();
    await book();
    await fireEvent.press(await screen.findByText('Back'));
    await findBookButton();
    expect(countBookings()).toBe(before + 1);
    expect(sentPayments()).toHaveLength(1);
  });

  it('and a second one, which the customer wants after the warning, is paid too', async () => {
    const connect = marketplace.injectFault(CREATION, { drop: true });
    await payWithWallet();
    await screen.findByText(/network/i);
    connect();
    await book();
    await fireEvent.press(await screen.findByText('Yes, book'));
    await arrive();
    expect(countBookings()).toBe(before + 2);
    expect(callsTo('payment').filter((call) => call === 'confirmApplePay')).toHaveLength(2);
  });

  const payWithoutAnswer = async () => {
    marketplace.mockResponse(CREATION, { status: 503, body: {}, times: 1 });
    marketplace.mockResponse(CREATION, { ...ASKS, times: 1 });
    await book();
    await waitFor(() => expect(sentPayments()).toHaveLength(2));
  };

  it('although the answer gets lost after the bank has asked: what is paid is sent again', async () => {
    await payWithoutAnswer();
    marketplace.mockResponse(VALIDATION, { status: 500, body: { errors: ['Try later'] }, times: 1 });
    await book();
    await screen.findByText('Try later');
    await typeNewCard();
    await book();
    await arrive();
    expect(countBookings()).toBe(before + 1);
    expect(sentPayments().at(-1)).toEqual([undefined, 'pi_new']);
    expect(callsTo('payment').filter((call) => call !== 'isApplePaySupported')).toEqual(['handleNextAction']);
  });

  const massage = (prestation: string) => ({
    universe: 'massage',
    basketContent: [{ reference: 'massage_woman', prestations: [prestation] }],
  });
  const promotion = { ...INITIAL_BASKET.promotion, code: 'WELCOME10', success: true, amount: 1000 };

  it.each([
    ['price', { promotion }],
    ['service', massage('foot_reflexology_60')],
    ['hour', { appointment: { primary: BASKET.appointment.primary.add(1, 'hour'), secondary: [] } }],
    ['address', { address: { address: '3 Rue Lepic, 75018 Paris', zip_code: '75018' } }],
  ])('although the first payment got no answer: it is not for another %s', async (_, change) => {
    await changeBasket(massage('relaxing_massage_60'));
    await payWithoutAnswer();
    await changeBasket(change);
    await book();
    await arrive();
    expect(sentPayments().at(-1)).toEqual(['pm_camille', undefined]);
  });

  it('wherever the customer is by then', async () => {
    marketplace.state.events.bankAsksTheCustomer();
    const answer = marketplace.holdResponse(CREATION);
    await book();
    await act(() => navigationRef.goBack());
    expect(navigationRef.getCurrentRoute()?.name).toBe('Recap');
    await act(() => navigationRef.navigate('BookingMessages' as never));
    await act(() => store.dispatch(actions.basket.reset('massage')));
    answer();
    await arrive();
    expect(countBookings()).toBe(before + 1);
    expect(marketplace.state.potentials.at(-1)?.details.universe).toBe('haircut');
  });
});

it.each([
  ['held back now', false, 'createPaymentMethod'],
  ['only taken later', true, 'confirmSetupIntent'],
])('pays with a new card when the money is %s', async (_, skipPreauthorization, operation) => {
  marketplace.state.checkout.skipPreauthorization = skipPreauthorization;
  await openRecap();
  await typeNewCard();
  await book();
  await arrive();
  expect(sentPayments()).toEqual([['pm_new', undefined]]);
  expect(callsTo('payment')).toEqual([operation]);
});

it('asks the wallet for pounds in the United Kingdom', async () => {
  await openRecap();
  setCurrentCountry('GB');
  await payWithWallet();
  await waitFor(() => expect(sentPayments()).toHaveLength(1));
  expect(readWallet()).toEqual([
    expect.objectContaining({ currency: 'GBP', country_code: 'GB' }),
    expect.objectContaining({ currencyCode: 'GBP', merchantCountryCode: 'GB' }),
  ]);
});

it('never pays for a regular cleaning with the wallet', async () => {
  await changeBasket({
    universe: 'cleaning',
    cleaningPrestation: regularCleaning,
    duration: 120,
    weekly_recurrence: 1,
  });
  await openRecap();
  await findBookButton();
  expect(screen.queryByRole('radio', { name: 'Apple Pay' })).toBeNull();
});

it('keeps the card that is being typed when the wallet is offered', async () => {
  marketplace.state.creditCards = [];
  const answer = marketplace.holdResponse(VALIDATION);
  await openRecap();
  await fireEvent.changeText(await screen.findByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
  answer();
  await screen.findByRole('radio', { name: 'Apple Pay' });
  expect(screen.getByRole('radio', { name: 'Credit card' })).toBeSelected();
  expect(screen.getByDisplayValue('4242424242424242')).toBeOnTheScreen();
  await book();
  await arrive();
  expect(sentPayments()).toEqual([['pm_new', undefined]]);
});
