import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { actions } from '@/data/store/actions';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { createPlainStack } from '@/testing/createPlainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { MembershipScreen } from './MembershipScreen';

const Stack = createPlainStack();

const openStep = async (universe: UniverseReference) => {
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch(actions.basket.reset(universe));
  store.dispatch(actions.basket.setBasketAttributeValue('zone', 1));
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Prestations" component={MembershipScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
};

beforeEach(openPhone);
afterEach(closePhone);

it('adds the membership to the basket from the massage steps', async () => {
  await openStep('massage');
  await fireEvent.press(screen.getByRole('switch'));
  expect(hasOrWantsMembership(store.getState())).toBe(true);
  expect(screen.getByRole('switch')).toBeChecked();
});

describe('in the cleaning steps', () => {
  const chooseCleaning = () =>
    act(() => store.dispatch(actions.basket.setBasketAttributeValue('cleaningPrestation', regularCleaning)));

  it('hides the club from customers who are not members', async () => {
    await openStep('cleaning');
    await chooseCleaning();
    expect(screen.queryByText(/Tolvik Club/)).toBeNull();
  });

  it('shows members their saving only after they have chosen a cleaning', async () => {
    await store.dispatch(actions.users.signin(CAMILLE));
    await openStep('cleaning');
    expect(screen.queryByText(/Tolvik Club/)).toBeNull();
    await chooseCleaning();
    await screen.findByText(/Tolvik Club/);
  });
});
