import AsyncStorage from '@react-native-async-storage/async-storage';
import { setCurrentCountry } from '@tolvik/common/country';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { setAuthorizationToken } from '@/data/http/client';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { init as initStoreErrors } from '@/data/store/conventions/notifyError';
import { createStore } from '@/data/store/store';
import { resetStandIns, type Service, standIns } from '@/integrations/standIns';
import { CAMILLE, type Marketplace, openMarketplace } from './openMarketplace';

/** What the customers who use this phone meet: renewed before each test. */
export let marketplace: Marketplace;
export let store: ReturnType<typeof createStore>;

/** What a closed app forgets. */
export const restartApp = async () => {
  setAuthorizationToken(null);
  queryClient.clear();
  resetStandIns();
  store = createStore();
  await store.dispatch(actions.users.setInitial());
};

/** For `beforeEach`: a phone that nobody has used yet. */
export const openPhone = async () => {
  marketplace = await openMarketplace();
  initStoreErrors(errorNotifier);
  setCurrentCountry('FR');
  await AsyncStorage.clear();
  await restartApp();
};

/** For `beforeEach`: the phone of a customer who has bookings. */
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

/** What the people who answer customers are told. */
export const listMessengerEvents = () =>
  standIns.calls.filter(({ operation }) => operation === 'logEvent').map(({ args }) => args[0]);

export const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise(setImmediate);
};

/** A request that ends the customer's pushes. */
export const PUSH_UNSUBSCRIPTION = expect.objectContaining({
  body: { user: expect.objectContaining({ one_signal_user_id: null }) },
});
