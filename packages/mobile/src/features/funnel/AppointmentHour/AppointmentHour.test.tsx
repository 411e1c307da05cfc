import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOrder, haircutPotential, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import type { ProAccount } from '@tolvik/common/pros/types';
import { Text } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { actions } from '@/data/store/actions';
import { ExperimentProvider } from '@/integrations/experiments/ExperimentProvider';
import { createExperimentClient } from '@/integrations/experiments/experiments';
import { navigationRef } from '@/navigation/navigationRef';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { withProviders } from '@/testing/withProviders';
import { AppointmentHour } from './AppointmentHour';
import * as hourAppearance from './hourAppearance';

// The basket below the step sends requests of its own, which this test doesn't need.
jest.mock('@/features/basket/shared/Basket/Basket', () => ({ Basket: () => null }));

const Sheets = createPlainStack();
const Stack = createPlainStack();

const createTextScreen = (name: string) => (
  <Stack.Screen key={name} name={name}>
    {() => <Text>{`This is ${name}`}</Text>}
  </Stack.Screen>
);

const MainStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="AppointmentHour" component={AppointmentHour} />
    {['CustomerSelection', 'SearchPros', 'SignupChoice', 'Recap', 'MainTabs', 'BookingShow'].map(
      createTextScreen,
    )}
  </Stack.Navigator>
);

const at = (time: string) => localDateTime(`2026-07-${time}`);
const haircut = createUniverse(
  'haircut',
  { woman: [{ reference: 'woman_cut', prices: 5000, duration: 60 }] },
  { minimum_price: 4000 },
);

const setBasket = (payload: Partial<BasketState>) =>
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
const getBasket = () => store.getState().basket;
const getChosen = () => {
  const { primary, secondary } = getBasket().appointment;
  return [primary, ...secondary].map((time) => time?.format('DD HH:mm'));
};

const openStep = (variant = '') => {
  window.standInSettings = { experiments: { 'cst-remove-search-pros-screen-cleaning': variant } };
  return render(
    <ExperimentProvider
      experimentClient={createExperimentClient('', { track: NOOP })}
      deviceId="phone-1"
      pollingInterval={0}
    >
      <NavigationContainer ref={navigationRef}>
        <Sheets.Navigator>
          <Sheets.Screen name="MainStack" component={MainStack} />
        </Sheets.Navigator>
      </NavigationContainer>
    </ExperimentProvider>,
    withProviders(store),
  );
};
const hour = (time: string) => screen.getByRole('checkbox', { name: new RegExp(`^${time}`) });
const tap = (time: string) => fireEvent.press(hour(time));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  await openPhone();
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [haircut, createUniverse('cleaning', {})] });
  store.dispatch({
    type: 'CONFIG_FETCH_SUCCESS',
    payload: { routes: {}, prestations_combo_prices: [], prestations_member_combo_prices: [] },
  });
  setBasket({
    zone: 1,
    basketContent: [{ reference: 'woman', prestations: ['woman_cut'] }],
    appointmentDate: at('07'),
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

describe('a tap on an hour', () => {
  it('selects or deselects it, and re-renders no other hour', async () => {
    await openStep();
    const getAppearance = jest.spyOn(hourAppearance, 'getHourAppearance');
    await tap('10:00');
    await tap('12:30');
    expect(getAppearance).toHaveBeenCalledTimes(2);
    expect(getChosen()).toEqual(['07 10:00', '07 12:30']);
    await tap('10:00');
    expect(getChosen()).toEqual([undefined]);
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  });

  it('asks whether other pros may come if the only wanted pro is not available, except to deselect it', async () => {
    const anna: ProAccount = {
      id: 1,
      public_id: 'pro_anna',
      first_name: 'Anna',
      gender: 'woman',
      opening_hours: [{ weekday: 2, start: { hour: 9, minute: 0 }, end: { hour: 12, minute: 0 } }],
    };
    setBasket({ proChoices: [{ id: 1, pro: anna, value: 'only', source: 'previous_pro' }] });
    await openStep();
    expect(hour('11:00')).toHaveAccessibleName(/Anna/);
    expect(hour('11:30')).not.toHaveAccessibleName(/Anna/);

    // Chosen before the pro.
    await act(() => setBasket({ appointment: { primary: at('07T11:30'), secondary: [] } }));
    await tap('11:30');
    expect(getChosen()).toEqual([undefined]);

    await tap('11:30');
    await press('No, back');
    expect(getChosen()).toEqual([undefined]);
    await tap('11:30');
    await press('Yes!');
    expect(getChosen()).toEqual(['07 11:30']);
    expect(getBasket().proChoices[0]?.value).toBe('if_possible');
  });
});

describe('a chosen time that is no longer available', () => {
  const appointment = { primary: at('07T10:00'), secondary: [at('07T11:00'), at('07T12:00')] };
  const close = (...all: ReturnType<typeof at>[]) =>
    setBasket({ appointment, closedTimeSlots: { ...getBasket().closedTimeSlots, all } });

  it('is removed from a new booking', async () => {
    close(at('07T11:00'));
    await openStep();
    expect(getChosen()).toEqual(['07 10:00', '07 12:00']);
  });

  it('stays in an existing booking, and can be deselected and selected again', async () => {
    await store.dispatch(
      actions.basket.initializeModification({
        booking: { ...cleaningOrder, appointment: '2026-07-07 10:00:00', other_disponibilities: [] },
        universe: createUniverse('cleaning', {}),
        shouldUpdateAllOccurrences: false,
      }),
    );
    close(at('07T10:00'), at('07T11:00'), at('07T12:00'));
    await openStep();
    await tap('10:00');
    expect(getChosen()).toEqual([undefined]);
    await tap('10:00');
    await press('Next');
    expect(screen.getByText('This is Recap')).toBeVisible();
  });
});

it.each([
  ['haircut', undefined, 'SignupChoice'],
  ['cleaning', undefined, 'SearchPros'],
  ['cleaning', 'treatment', 'SignupChoice'],
] as const)(
  'opens the next step of a %s for a signed-out customer (variant: %s): %s',
  async (universe, variant, route) => {
    setBasket({ universe, cleaningPrestation: universe === 'cleaning' ? regularCleaning : undefined });
    await openStep(variant);
    await tap('10:00');
    await press('Next');
    await press('No, keep going');
    expect(screen.getByText(`This is ${route}`)).toBeVisible();
  },
);

it('says that no pro is available on a day, but not while the time slots are loading', async () => {
  const all = Array.from({ length: 30 }, (_, rank) => at('07T07:00').add(30 * rank, 'minute'));
  const closedTimeSlots = { ...getBasket().closedTimeSlots, all };
  setBasket({ closedTimeSlots: { ...closedTimeSlots, isLoading: true } });
  await openStep();
  expect(screen.queryByText(/No pro is available/)).toBeNull();
  await act(() => setBasket({ closedTimeSlots }));
  expect(screen.getByText(/No pro is available/)).toBeVisible();
});

describe('a new time for an existing booking', () => {
  const change = async (booking: Booking, universe = haircut) => {
    store.dispatch(actions.basket.initializeAppointmentModification(booking, universe));
    setBasket({ appointmentDate: at('07') });
    await openStep();
    await tap('12:00');
    await tap('13:00');
    await press('Confirm');
  };
  const send = () => {
    const dialog = within(screen.getByLabelText('Change of time slot'));
    return fireEvent.press(dialog.getByRole('button', { name: 'Confirm' }));
  };

  it('can be confirmed only after the customer has accepted the minimum price', async () => {
    const booking = { ...haircutPotential, prestations: [['woman_cut']] };
    await change(booking, { ...haircut, minimum_price: 6000 });
    expect(screen.queryByLabelText('Change of time slot')).toBeNull();
    await press('Accept');
    expect(screen.getByLabelText('Change of time slot')).toBeVisible();
  });

  it('shows why it was refused, and succeeds at the next try', async () => {
    const booking = { ...haircutPotential, prestations: [['woman_cut']], total_price: 6000 };
    const route = `PUT /customer/potentials/${booking.public_id}`;
    const refusal = { errors: { appointment: ['This time has closed'] } };
    marketplace.mockResponse(route, { body: { data: booking } });
    marketplace.mockResponse(route.replace('PUT', 'GET'), { body: { data: booking } });
    marketplace.mockResponse(route, { status: 422, body: refusal, times: 1 });

    await change(booking);
    expect(hour('10:30')).toBeDisabled();
    expect(screen.getByText(/New time slot: .*12:00/)).toBeOnTheScreen();
    expect(screen.getByText(/Old price: .*€60/)).toBeOnTheScreen();
    await send();
    await screen.findByText('This time has closed');
    expect(getChosen()).toEqual(['07 12:00', '07 13:00']);

    skipPressDelay();
    await press('Confirm');
    await send();
    await screen.findByText('This is BookingShow');
    expect(getBasket()).toMatchObject({ mode: 'creation', basketContent: [] });
    expect(marketplace.requests.at(-1)?.body).toMatchObject({
      potential: {
        appointment: '2026-07-07 12:00:00',
        other_disponibilities: '2026-07-07 13:00:00',
        booking_for_self: false,
      },
    });
  });
});
