import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { createStore } from '@/data/store/store';
import { createPlainStack } from '@/testing/createPlainStack';
import { CAMILLE, type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { CustomerProfile } from './CustomerProfile';

// Tests have no layout.
jest.mock('@/ui/layout/scrollArea', () => ({
  ...jest.requireActual('@/ui/layout/scrollArea'),
  measureArea: () => ({ top: 0, bottom: 0 }),
}));

const Stack = createPlainStack();
const navigation = createNavigationContainerRef();
const Home = () => <Text>This is home</Text>;

let marketplace: Marketplace;
beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

const openProfile = async () => {
  const store = createStore();
  await store.dispatch(actions.users.signin(CAMILLE));
  await render(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: 1, routes: [{ name: 'MainTabs' }, { name: 'CustomerProfile' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="MainTabs" component={Home} />
        <Stack.Screen name="CustomerProfile" component={CustomerProfile} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
  return store;
};

it('keeps text that is typed during a save, and closes only when everything is saved', async () => {
  const store = await openProfile();
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Last name'), text);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  const waitForSave = () => waitFor(() => expect(store.getState().users.isUpdating).toBe(false));

  await type('Grand');
  await save();
  await type('Grand-Laurent');
  await waitForSave();
  expect(getCurrentUser(store.getState())?.last_name).toBe('Grand');
  expect(screen.getByDisplayValue('Grand-Laurent')).toBeVisible();

  await save();
  await screen.findByText('This is home');
  expect(getCurrentUser(store.getState())?.last_name).toBe('Grand-Laurent');
});

it('saves a new phone number when the customer chooses so on leaving', async () => {
  const store = await openProfile();
  await fireEvent.changeText(screen.getByLabelText('Phone'), '0698765432');
  await act(() => navigation.goBack());
  await fireEvent.press(within(screen.getByLabelText('Modifications request')).getByText('Save'));
  await screen.findByText('This is home');
  expect(getCurrentUser(store.getState())?.phone).toBe('+33 6 98 76 54 32');
});

it('closes after the profile was saved, although the response is lost', async () => {
  await openProfile();
  const { promise: until, resolve: loseResponse } = Promise.withResolvers<void>();
  const removeFault = marketplace.injectFault('PUT /user', { until, drop: true });
  await fireEvent.changeText(screen.getByLabelText('Last name'), 'Grand');
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(marketplace.requests.at(-1)?.method).toBe('PUT'));
  removeFault();
  loseResponse();
  await screen.findByText('This is home');
});

it('clears the old house number if the new address has none', async () => {
  jest.replaceProperty(buildConfig, 'WOOSMAP_API_URL', marketplace.url);
  Object.assign(marketplace.state, { orders: [], potentials: [] });
  await openProfile();
  await fireEvent.changeText(screen.getByLabelText('Address'), 'Rue Lepic');
  await fireEvent.press(await screen.findByRole('button', { name: /^Rue Lepic/ }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Save' }));
  await screen.findByText('This is home');
  const user = expect.objectContaining({ street_name: 'Rue Lepic', street_number: '' });
  expect(marketplace.requests.at(-1)?.body).toEqual({ user });
});

it('keeps its copy of the profile, but locks the address as soon as a booking is under way', async () => {
  const store = await openProfile();
  const account = marketplace.state.accounts.findByEmail(CAMILLE.email)?.user;
  const address = () => screen.getByDisplayValue(account?.address ?? '');
  const refresh = (changes: object) => {
    marketplace.mockResponse('GET /user', { body: { ...account, ...changes } });
    return act(() => store.dispatch(actions.users.fetchCustomer()));
  };
  await refresh({ has_pending_orders: false });
  expect(address()).toBeEnabled();
  await fireEvent.changeText(screen.getByLabelText('Last name'), 'Grand');
  await fireEvent.changeText(address(), 'Rue');
  await refresh({ has_pending_orders: true, first_name: 'Camilla', last_name: 'Petit' });
  expect(address()).toBeDisabled();
  for (const text of ['Camille', 'Grand']) expect(screen.getByDisplayValue(text)).toBeVisible();

  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('This is home');
  expect(marketplace.requests.at(-1)?.body).toEqual({ user: { last_name: 'Grand' } });
});
