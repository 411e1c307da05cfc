import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { hasModificationsForCleaning } from '@tolvik/common/basket/cleaningModifications';
import { cleaningOrder, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { colors } from '@/ui/tokens/colors';
import { AppointmentCleaningCalendar } from './AppointmentCleaningCalendar';

const Stack = createPlainStack();
const cleaning = createUniverse('cleaning', {});
const MONDAY = '2026-07-13';

const setBasket = (payload: Partial<BasketState>) =>
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
const getBasket = () => store.getState().basket;

const openStep = async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="AppointmentCleaningCalendar" component={AppointmentCleaningCalendar} />
        <Stack.Screen name="AppointmentHour">{() => <Text>At what time?</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
  await screen.findByRole('button', { name: 'Next month' });
};
const day = (date: number) => screen.getByTestId(`native.calendar.day_2026-07-${date}`);
const getMarkedDays = (color: string) =>
  screen
    .getAllByTestId(/calendar.day_2026-07/)
    .filter(({ props }) => JSON.stringify(props.style).includes(color))
    .map(({ props }) => Number(props.testID.slice(-2)));
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-07-06T08:00:00Z'));
  await openPhone();
  marketplace.mockResponse('GET /customer/time_slots', { status: 500 });
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [cleaning] });
  setBasket({ universe: 'cleaning', cleaningPrestation: regularCleaning, weekly_recurrence: 1 });
});
afterEach(async () => {
  await closePhone();
  jest.restoreAllMocks();
});

describe('a new cleaning', () => {
  const appointmentDate = localDateTime(MONDAY);
  const appointment = { primary: localDateTime(`${MONDAY}T10:00`), secondary: [] };

  it('marks the following sessions, and keeps the chosen times if the day stays the same', async () => {
    setBasket({ appointmentDate, appointment });
    await openStep();
    expect(getMarkedDays(colors.primary100)).toEqual([13, 20, 27]);
    await next();
    expect(screen.getByText('At what time?')).toBeVisible();
    expect(getBasket().appointment).toEqual(appointment);
  });

  it('clears the chosen times if the day changes', async () => {
    setBasket({ appointmentDate, appointment });
    await openStep();
    await fireEvent.press(day(14));
    await next();
    expect(getBasket().appointment.primary).toBeNull();
    expect(getBasket().appointmentDate?.format('DD')).toBe('14');
  });

  it('requires another day if the chosen day has passed', async () => {
    setBasket({ appointmentDate: localDateTime('2026-06-30') });
    await openStep();
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  });
});

describe('a change of all sessions, started from the second session', () => {
  const isChanged = () => {
    const basket = getBasket();
    return hasModificationsForCleaning({
      ...basket,
      booking: getPreviousBookingOrNull(store.getState()),
      weeklyRecurrence: basket.weekly_recurrence,
    });
  };
  const listTimes = () => {
    const { primary, secondary } = getBasket().appointment;
    return [primary, ...secondary].map((time) => time?.format('DD/MM HH:mm'));
  };

  beforeEach(async () => {
    const recurrence_orders = [
      { public_id: 'order_first', appointment: `${MONDAY} 11:00:00` },
      { public_id: cleaningOrder.public_id, appointment: '2026-07-27 09:00:00' },
    ];
    const booking = {
      ...cleaningOrder,
      appointment: '2026-07-27 09:00:00',
      other_disponibilities: ['2026-07-27 15:00:00'],
      recurrence_orders,
    };
    await store.dispatch(actions.basket.initializeModification({ booking, universe: cleaning }));
    await openStep();
  });

  it('selects the day of the first session and the times of the second', async () => {
    await next();
    expect(listTimes()).toEqual(['13/07 09:00', '13/07 15:00']);
    expect(isChanged()).toBe(false);
  });

  it('clears the chosen time if the day changes', async () => {
    await fireEvent.press(day(14));
    await next();
    expect(listTimes()).toEqual([undefined]);
    expect(isChanged()).toBe(true);
  });
});

it('keeps the usual day of all sessions if only the next one was moved', async () => {
  const recurrence_orders = [
    { public_id: 'order_moved', appointment: '2026-07-14 14:00:00' },
    { public_id: cleaningOrder.public_id, appointment: '2026-07-27 09:00:00' },
  ];
  const booking = { ...cleaningOrder, appointment: '2026-07-27 09:00:00', recurrence_orders };
  await store.dispatch(actions.basket.initializeModification({ booking, universe: cleaning }));
  await openStep();
  await next();
  expect(screen.getByText('At what time?')).toBeVisible();
  expect(getBasket().appointment.primary?.format('DD/MM HH:mm')).toBe('13/07 09:00');
});

it('moves one session of an order, but not to the day of another session', async () => {
  await store.dispatch(
    actions.basket.initializeModification({
      booking: cleaningOrder,
      universe: cleaning,
      shouldUpdateAllOccurrences: false,
    }),
  );
  await openStep();
  await fireEvent.press(day(27));
  await fireEvent.press(screen.getByText('I understand'));
  await fireEvent.press(day(14));
  expect(getMarkedDays(colors.primary100)).toEqual([14]);
  expect(getMarkedDays(colors.primary20)).toEqual([27]);
  expect(screen.queryByText(/then every/)).toBeNull();
});
