import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { actions } from '@/data/store/actions';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { navigationRef } from '@/navigation/navigationRef';
import { findUnsurchargedAppointment } from '@/testing/findUnsurchargedAppointment';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { Recap } from './Recap';

jest.mock('@/features/basket/shared/Basket/Basket', () => {
  const actual = jest.requireActual('@/features/basket/shared/Basket/Basket');
  return { Basket: jest.fn(actual.Basket) };
});

const VALIDATION = 'POST /customer/potentials/validate';
const CREATION = 'POST /customer/potentials';

const MASSAGE: Partial<BasketState> = {
  universe: 'massage',
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009', address_details: 'Code 12' },
  basketContent: [{ reference: 'massage_woman', prestations: ['relaxing_massage_60'] }],
  appointment: findUnsurchargedAppointment(),
};

const openRecap = async (customer = CAMILLE, basket = MASSAGE) => {
  await store.dispatch(actions.users.signin(customer));
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  await openMainStack(store, { BookingShow: 'The new booking', PromoCodeModal: 'Which code?', Recap });
};

const findBookButton = () => screen.findByRole('button', { name: 'Book my session', busy: false });

beforeEach(openPhone);
afterEach(closePhone);

it('sends the notes for the pro with the booking, and does not re-render the basket while the customer types', async () => {
  await openRecap();
  await fireEvent.press(screen.getByRole('button', { name: /Rue des Martyrs/ }));
  await fireEvent.press(screen.getByRole('checkbox', { name: /parking/ }));
  await fireEvent.changeText(screen.getByDisplayValue('Code 12'), ' Third floor ');
  jest.mocked(Basket).mockClear();
  await fireEvent.changeText(screen.getByLabelText(/Specify your preferences/), 'My neck');
  expect(Basket).not.toHaveBeenCalled();
  expect(store.getState().basket).toMatchObject({ comments: '', address: { address_details: 'Code 12' } });

  await fireEvent.press(await findBookButton());
  await screen.findByText('The new booking');
  expect(requestsOf(CREATION)[0]?.body).toMatchObject({
    potential: { comments: 'My neck', address_details: 'Third floor', free_parking: true },
  });
});

it('shows why the marketplace refuses the booking, for every format of its errors', async () => {
  const body = { errors: { appointment: ['Nobody is free'], phone: 'Unknown number' } };
  marketplace.mockResponse(VALIDATION, { status: 422, body });
  await openRecap();
  await screen.findByText(/Nobody is free/);
  expect(screen.getByText(/Unknown number/)).toBeOnTheScreen();
  expect(await findBookButton()).toBeDisabled();
  // The chosen time may be taken, so the time slots are fetched again.
  expect(requestsOf('GET /customer/time_slots')).toHaveLength(1);
});

it('lets the customer book after a connection error, without leaving the screen', async () => {
  const reconnect = marketplace.injectFault(VALIDATION, { drop: true });
  await openRecap();
  await screen.findByText(/network/i);
  await fireEvent.press(await findBookButton());
  await waitFor(() => expect(requestsOf(VALIDATION)).toHaveLength(2));
  expect(await screen.findAllByText(/network/i)).toHaveLength(1);
  reconnect();
  await fireEvent.press(await findBookButton());
  await screen.findByText('The new booking');
});

it('fetches the time slots again if the marketplace refuses to create the booking', async () => {
  marketplace.mockResponse(CREATION, { status: 422, body: { errors: ['This time is taken'] } });
  await openRecap();
  await fireEvent.press(await findBookButton());
  await screen.findByText('This time is taken');
  await waitFor(() => expect(requestsOf('GET /customer/time_slots')).toHaveLength(1));
});

it('asks before a second booking, with a button that ignores the first half second', async () => {
  marketplace.state.checkout.warnings = [{ code: 'same_session', title: 'Already booked?', description: '' }];
  await openRecap();
  await fireEvent.press(await findBookButton());
  await fireEvent.press(await screen.findByText('Yes, book'));
  expect(requestsOf(CREATION)).toEqual([]);
  await fireEvent.press(await screen.findByRole('button', { name: 'Yes, book', disabled: false }));
  await screen.findByText('The new booking');
  expect(requestsOf(CREATION)).toHaveLength(1);
});

it('disables the notes and everything that changes the price during the payment', async () => {
  const account = marketplace.state.accounts.findByEmail(CAMILLE.email);
  if (account) account.user.membership = null;
  await openRecap(CAMILLE, {
    ...MASSAGE,
    universe: 'cleaning',
    basketContent: [],
    cleaningPrestation: { ...regularCleaning, reference: 'spot_house_cleaning', is_recurrent: false },
    duration: 120,
    weekly_recurrence: 0,
    isMembershipRequested: true,
  });
  await fireEvent.press(screen.getByRole('button', { name: /Rue des Martyrs/ }));
  const bookButton = await screen.findByRole('button', { name: 'Book my cleaning', disabled: false });
  const respond = marketplace.holdResponse(CREATION);
  await fireEvent.press(bookButton);
  await waitFor(() => expect(requestsOf(CREATION)).toHaveLength(1));
  const { basket } = store.getState();
  for (const control of [
    screen.getByRole('switch', { name: 'Tolvik Club' }),
    screen.getByText('the Tolvik Club'),
    screen.getByRole('switch', { name: 'Activate instant tax credit' }),
    screen.getByText('Activate instant tax credit'),
    screen.getByText('Add a discount code'),
  ]) {
    await fireEvent.press(control);
    expect(store.getState().basket).toBe(basket);
    expect(navigationRef.getCurrentRoute()?.name).toBe('Recap');
  }
  expect(screen.getByLabelText(/Specify your priorities/)).toBeDisabled();
  expect(screen.getByDisplayValue('Code 12')).toBeDisabled();
  expect(screen.getByRole('checkbox', { name: /parking/ })).toBeDisabled();
  respond();
  await screen.findByText('The new booking');
});

describe('a promo code', () => {
  const CHECK = 'POST /promotions/check';
  const promotion = { ...INITIAL_BASKET.promotion, code: 'WELCOME10', success: true, amount: 1000 };
  const readBooked = () =>
    requestsOf(CREATION).map(({ body }) => {
      const { promo_code, total_price } = (body as { potential: Record<string, unknown> }).potential;
      return [promo_code, total_price];
    });

  it('is checked before the customer can book', async () => {
    const respond = marketplace.holdResponse(CHECK);
    await openRecap(CAMILLE, { ...MASSAGE, promotion });
    await waitFor(() => expect(store.getState().basket.potentialValidation.success).toBe(true));
    expect(screen.getByRole('button', { name: /Book my session/ })).toBeBusy();
    respond();
    await fireEvent.press(await findBookButton());
    await screen.findByText('The new booking');
    expect(readBooked()).toEqual([['WELCOME10', 4650]]);
  });

  it('that is refused during the second try does not hide the warning about the first booking', async () => {
    await openRecap(CAMILLE, { ...MASSAGE, promotion });
    const reconnect = marketplace.injectFault(CREATION, { drop: true });
    await fireEvent.press(await findBookButton());
    await screen.findByText(/network/i);
    reconnect();
    const respond = marketplace.holdResponse(VALIDATION);
    skipPressDelay();
    await fireEvent.press(await findBookButton());
    await waitFor(() => expect(requestsOf(VALIDATION)).toHaveLength(2));

    const respondWithoutCode = marketplace.holdResponse(VALIDATION);
    await act(() => store.dispatch(actions.basket.resetPromotion()));
    await waitFor(() => expect(requestsOf(VALIDATION)).toHaveLength(3));
    respond();
    await screen.findByText('Yes, book');
    respondWithoutCode();
    expect(requestsOf(CREATION)).toHaveLength(1);
  });

  it('that has expired is removed before the next try', async () => {
    await openRecap(CAMILLE, { ...MASSAGE, promotion });
    const refusal = { ...promotion, success: false, message: 'This code has expired' };
    marketplace.mockResponse(CREATION, { status: 422, body: { errors: ['No such code'] }, times: 1 });
    await findBookButton();
    marketplace.mockResponse(CHECK, { body: refusal });
    await fireEvent.press(await findBookButton());
    await screen.findByText('No such code');
    await screen.findByText('This code has expired');
    await fireEvent.press(await findBookButton());
    await screen.findByText('The new booking');
    expect(readBooked()).toEqual([
      ['WELCOME10', 4650],
      ['', 5650],
    ]);
  });
});

describe('the automatic membership paywall', () => {
  const LONGER_THAN_PAYWALL_DELAY = 700;
  const wait = () => act(() => new Promise((end) => setTimeout(end, LONGER_THAN_PAYWALL_DELAY)));

  it.each([
    ['who could join', 'MembershipPaywall', OLIVER, {}],
    ['who wants to join with this booking', 'Recap', OLIVER, { isMembershipRequested: true }],
    ['who is a member', 'Recap', CAMILLE, {}],
  ])(
    'opens only for customers who could join (a customer %s sees %s)',
    async (_, expected, customer, choices) => {
      await openRecap(customer, { ...MASSAGE, ...choices });
      await act(() => store.dispatch(actions.basket.setBasketAttributeValue('isMembershipRequested', false)));
      await wait();
      expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
    },
  );

  it('does not open after the customer has gone back', async () => {
    await openRecap(OLIVER);
    await act(() => navigationRef.goBack());
    await wait();
    expect(navigationRef.getCurrentRoute()?.name).toBe('MainTabs');
  });
});
