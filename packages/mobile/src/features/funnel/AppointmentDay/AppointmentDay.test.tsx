import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import type { ProAccount } from '@tolvik/common/pros/types';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { AppointmentCalendar } from '../AppointmentCalendar/AppointmentCalendar';
import { AppointmentDay } from './AppointmentDay';

const ROUTE = 'GET /customer/time_slots';
const Stack = createPlainStack();

/** Works on Tuesdays only. */
const anna: ProAccount = {
  id: 1,
  public_id: 'pro_anna',
  first_name: 'Anna',
  gender: 'woman',
  opening_hours: [{ weekday: 2, start: { hour: 9, minute: 0 }, end: { hour: 12, minute: 0 } }],
};

// The minimum appointment is on a Monday.
const haircut = createUniverse('haircut', {}, { minimum_appointment: '2026-07-06T10:00:00' });

beforeEach(async () => {
  await openPhone();
  setDateLocale();
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [haircut] });
  store.dispatch(
    actions.basket.setBasketAttributeValue('proChoices', [
      { id: 1, pro: anna, value: 'only', source: 'previous_pro' },
    ]),
  );
});
afterEach(closePhone);

const openStep = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="AppointmentDay" component={AppointmentDay} />
        <Stack.Screen name="AppointmentCalendar" component={AppointmentCalendar} />
        <Stack.Screen name="AppointmentHour">{() => <Text>At what time?</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
const findDay = (date: RegExp) => screen.findByRole('button', { name: date });
const getDay = () => store.getState().basket.appointmentDate?.format('YYYY-MM-DD');

it('shows the default days if the time slots fail to load, and no days before that', async () => {
  marketplace.mockResponse(ROUTE, { status: 500, body: { errors: ['Broken'] } });
  const respond = marketplace.holdResponse(ROUTE);
  await openStep();
  expect(screen.queryByRole('button')).toBeNull();
  await act(() => respond());
  await findDay(/06 Jul/);
  expect(screen.getAllByRole('button')).toHaveLength(8);
});

describe('when the customer only wants one pro', () => {
  beforeEach(() => marketplace.mockResponse(ROUTE, { status: 500 }));

  it('marks the days of this pro, and asks whether other pros may come on the other days', async () => {
    await openStep();
    expect(await findDay(/07 Jul/)).toHaveAccessibleName(/Anna/);
    await fireEvent.press(await findDay(/08 Jul/));
    await fireEvent.press(screen.getByText('No, back'));
    expect(getDay()).toBeUndefined();

    await fireEvent.press(await findDay(/08 Jul/));
    await fireEvent.press(screen.getByText('Yes!'));
    expect(screen.getByText('At what time?')).toBeVisible();
    expect(getDay()).toBe('2026-07-08');
    expect(store.getState().basket.proChoices[0]?.value).toBe('if_possible');
  });

  it('opens the calendar for later days without asking, and keeps the day that is chosen there', async () => {
    await openStep();
    await fireEvent.press(await findDay(/See calendar/));
    await fireEvent.press(await findDay(/20 July/));
    expect(screen.getByText('At what time?')).toBeVisible();
    expect(getDay()).toBe('2026-07-20');
  });
});

it('marks the day of the existing booking instead of the newly chosen day', async () => {
  marketplace.mockResponse(ROUTE, { status: 500 });
  store.dispatch(actions.basket.initializeAppointmentModification(haircutPotential, haircut));
  store.dispatch(actions.basket.updateAppointment(localDateTime('2026-07-09T10:00'), false, false));
  await openStep();
  expect(await findDay(/07 Jul/)).toHaveAccessibleName(/selected time slots 1/);
  expect(await findDay(/09 Jul/)).not.toHaveAccessibleName(/selected/);
});
