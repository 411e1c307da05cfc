import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { setCurrentCountry } from '@tolvik/common/country';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { setAuthorizationToken } from '@/core/http/client';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { init as initStoreErrors } from '@/data/store/conventions/notifyError';
import { createStore } from '@/data/store/store';
import { resetStandIns, type Service, standIns } from '@/integrations/standIns';
import { CAMILLE, type Marketplace, openMarketplace } from './openMarketplace';

/** The marketplace and the store of the current test. */
export let marketplace: Marketplace;
export let store: ReturnType<typeof createStore>;

/** Closes the app and opens it again: only the phone's storage is kept. */
export const restartApp = async () => {
  setAuthorizationToken(null);
  queryClient.clear();
  resetStandIns();
  store = createStore();
  await store.dispatch(actions.users.setInitial());
};

/** For `beforeEach`: a new phone, without a signed-in customer. */
export const openPhone = async () => {
  marketplace = await openMarketplace();
  initStoreErrors(errorNotifier);
  setCurrentCountry('FR');
  await AsyncStorage.clear();
  await restartApp();
};

/** For `beforeEach`: a phone on which Camille is signed in, a customer with bookings. */
export const openCamillesPhone = async () => {
  await openPhone();
  await store.dispatch(actions.users.signin(CAMILLE));
};

export const closePhone = async () => {
  jest.useRealTimers();
  queryClient.clear();
  await marketplace.close();
};

export const getUsers = () => store.getState().users;

export const requestsOf = (route: string) =>
  marketplace.requests.filter(({ method, path }) => `${method} ${path}` === route);

export const callsTo = (service: Service) =>
  standIns.calls.filter((call) => call.service === service).map(({ operation }) => operation);

/** Signs the customer in, and waits until the messenger and the push service know them. */
export const signIn = async (customer: { email: string; password: string }) => {
  const countLogins = () => callsTo('messenger').filter((operation) => operation === 'logEvent').length;
  const earlierLogins = countLogins();
  await store.dispatch(actions.users.signin(customer));
  await waitFor(() => expect(countLogins()).toBeGreaterThan(earlierLogins));
};

/** The names of the events that customer support sees in the messenger. */
export const listMessengerEvents = () =>
  standIns.calls.filter(({ operation }) => operation === 'logEvent').map(({ args }) => args[0]);

/** Matches the request that unsubscribes the customer from push notifications. */
export const PUSH_UNSUBSCRIPTION = expect.objectContaining({
  body: { user: expect.objectContaining({ one_signal_user_id: null }) },
});
