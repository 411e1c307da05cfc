/*
 * Tests the choice of services through the real screen, store and navigation, for a basket with
 * two people. Before each test the data is loaded, the basket is filled and the first person's
 * screen is rendered, so the tests only press buttons and check what appears.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { PrestationSummary } from './PrestationSummary';
import { Prestations } from './Prestations';

// The mock renders nothing but counts its calls. As each row renders one summary, the count tells
// how many rows were rendered.
jest.mock('./PrestationSummary', () => ({ PrestationSummary: jest.fn(() => null) }));

const Stack = createPlainStack();

const { setBasketAttributeValue } = actions.basket;
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));
/**
 * Finds the switch by the service title, which the row passes as its label.
 */
const add = (service: string) => fireEvent.press(screen.getByRole('switch', { name: service }));

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.config.fetch());
  await store.dispatch(actions.universes.fetch());
  store.dispatch(setBasketAttributeValue('zone', 1));
  // Has to come before the render: without a basket entry for its index, the screen shows nothing.
  store.dispatch(
    setBasketAttributeValue('basketContent', [
      { reference: 'man', prestations: [] },
      { reference: 'child', prestations: [] },
    ]),
  );
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Prestations" component={Prestations} />
        <Stack.Screen name="AppointmentDay">{() => <Text>Which day?</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
});
afterEach(closePhone);

it('opens a screen for each person, and asks for the minimum price only after the last one', async () => {
  await add('Beard trim');
  await next();
  expect(screen.getByText("Your children's hair services")).toBeVisible();
  await add('Fringe trim');
  await next();
  await fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
  expect(screen.getByText('Which day?')).toBeVisible();
});

it('re-renders only the pressed service', async () => {
  // Drops the calls from the first render in beforeEach, so that only those caused by the press
  // are counted.
  jest.mocked(PrestationSummary).mockClear();
  await add('Beard trim');
  expect(PrestationSummary).toHaveBeenCalledTimes(1);
});
