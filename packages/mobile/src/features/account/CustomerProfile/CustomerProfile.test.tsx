import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createStore } from '@/data/store/store';
import { inApp } from '../../../../jest/inApp';
import { CAMILLE, type Marketplace, openMarketplace } from '../../../../jest/openMarketplace';
import { createPlainStack } from '../../../../jest/PlainStack';
import { CustomerProfile } from './CustomerProfile';

const Stack = createPlainStack();
const Home = () => <Text>This is home</Text>;

let marketplace: Marketplace;
beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

it('leads home whoever came back to it while the account was being deleted', async () => {
  const store = createStore();
  await store.dispatch(actions.users.signin(CAMILLE));
  await render(
    <NavigationContainer
      initialState={{ index: 1, routes: [{ name: 'MainTabs' }, { name: 'CustomerProfile' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="MainTabs" component={Home} />
        <Stack.Screen name="CustomerProfile" component={CustomerProfile} />
      </Stack.Navigator>
    </NavigationContainer>,
    inApp(store),
  );
  expect(screen.getByDisplayValue('Laurent')).toBeVisible();
  await act(() => store.dispatch(actions.users.deleteAccount()));
  await screen.findByText('This is home');
});
