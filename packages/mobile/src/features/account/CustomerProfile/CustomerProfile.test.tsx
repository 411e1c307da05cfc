import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { createStore } from '@/data/store/store';
import { createPlainStack } from '@/testing/createPlainStack';
import { CAMILLE, type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { CustomerProfile } from './CustomerProfile';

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

it('goes home when the account is deleted while the profile is open', async () => {
  const store = await openProfile();
  expect(screen.getByDisplayValue('Laurent')).toBeVisible();
  await act(() => store.dispatch(actions.users.deleteAccount()));
  await screen.findByText('This is home');
});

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

describe('when the account changes on the web site while the profile is open', () => {
  const getAccount = () => {
    const account = marketplace.state.accounts.findByEmail(CAMILLE.email);
    if (!account) throw new Error('Camille has no account');
    return account.user;
  };
  const PHONE = '+33 6 99 99 99 99';
  const typeName = () => fireEvent.changeText(screen.getByLabelText('Last name'), 'Grand');
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  const mockLock = (has_pending_orders: boolean) =>
    marketplace.mockResponse('GET /user', { body: { ...getAccount(), has_pending_orders } });

  it('saves only what the customer has edited, and keeps the newer values of the response', async () => {
    const store = await openProfile();
    getAccount().phone = PHONE;
    await typeName();
    await save();
    await screen.findByText('This is home');
    expect(marketplace.requests.at(-1)?.body).toEqual({ user: { last_name: 'Grand' } });
    expect(getCurrentUser(store.getState())).toMatchObject({ last_name: 'Grand', phone: PHONE });
  });

  it('shows the new values, except in fields that the customer has edited', async () => {
    const store = await openProfile();
    await typeName();
    Object.assign(getAccount(), { phone: PHONE, first_name: 'Camilla', last_name: 'Petit' });
    await act(() => store.dispatch(actions.users.fetchCustomer()));
    for (const text of [PHONE, 'Camilla', 'Grand']) expect(screen.getByDisplayValue(text)).toBeVisible();
  });

  it('does not send a new address that a booking has locked meanwhile', async () => {
    const store = await openProfile();
    const receive = (has_pending_orders: boolean) => {
      mockLock(has_pending_orders);
      return act(() => store.dispatch(actions.users.fetchCustomer()));
    };
    await receive(false);
    await fireEvent.changeText(screen.getByLabelText('Address'), '3 Rue Lepic');
    await typeName();
    expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();

    await receive(true);
    expect(screen.getByDisplayValue(getAccount().address ?? '')).toBeDisabled();
    await save();
    await screen.findByText('This is home');
    expect(getAccount().last_name).toBe('Grand');
  });

  it('locks the address after a refusal if a booking is the reason', async () => {
    const store = await openProfile();
    mockLock(false);
    await act(() => store.dispatch(actions.users.fetchCustomer()));
    expect(screen.getByDisplayValue(getAccount().address ?? '')).toBeEnabled();
    mockLock(true);
    marketplace.mockResponse('PUT /user', { status: 422, body: { errors: ['A booking is under way'] } });
    await typeName();
    await save();
    await waitFor(() => expect(screen.getByDisplayValue(getAccount().address ?? '')).toBeDisabled());
  });
});
