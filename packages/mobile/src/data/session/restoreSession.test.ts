import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { getAuthorizationToken } from '@/core/http/client';
import { TOLVIK_TOKEN } from '@/core/storage/keys';
import { secureStore } from '@/core/storage/secureStore';
import { actions } from '@/data/store/actions';
import { standIns } from '@/integrations/standIns';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import {
  callsTo,
  closePhone,
  getUsers,
  marketplace,
  openPhone,
  PUSH_UNSUBSCRIPTION,
  requestsOf,
  restartApp,
  signIn,
  store,
} from '@/testing/phone';

const { users } = actions;
const SUCCESS = { body: { email: CAMILLE.email } };
const FAILURE = { status: 500 };

beforeEach(openPhone);
afterEach(closePhone);

describe('a customer who comes back', () => {
  it('is still signed in after a restart, and is not logged in to the messenger again', async () => {
    await signIn(CAMILLE);
    expect(callsTo('messenger')).toEqual(['logIn', 'logEvent']);

    await restartApp();
    expect(getUsers()).toMatchObject({
      isSignedIn: true,
      isReady: true,
      current: { email: CAMILLE.email },
    });
    expect(callsTo('messenger')).toEqual([]);
    expect(callsTo('push')).toContain('logIn');
  });

  it.each([
    ['loses a session that the server rejects', { status: 401, body: { error: 'Expired' } }, false],
    ['keeps the session for the next launch when the server fails', { status: 500, body: {} }, true],
    ['is not signed in by a response without a user', { body: {} }, true],
  ])('%s', async (_, replacement, isKept) => {
    await signIn(CAMILLE);
    marketplace.mockResponse('GET /user', replacement);
    await restartApp();
    expect(getUsers()).toMatchObject({ isSignedIn: false, isReady: true, current: {} });
    expect((await AsyncStorage.getItem(TOLVIK_TOKEN)) !== null).toBe(isKept);
  });

  it.each([
    ['the retry succeeds, then the first request fails', FAILURE, SUCCESS, [1, 0]],
    ['the first request succeeds, then the retry fails', SUCCESS, FAILURE, [0, 1]],
    ['the retry fails, then the first request succeeds', SUCCESS, FAILURE, [1, 0]],
  ])('is signed in when the launch is retried: %s', async (_, first, retry, order) => {
    await signIn(CAMILLE);
    marketplace.mockResponse('GET /user', FAILURE);
    await restartApp();
    marketplace.requests.length = 0;
    const launches: (() => Promise<unknown>)[] = [];
    for (const response of [first, retry]) {
      marketplace.mockResponse('GET /user', response);
      const respond = marketplace.holdResponse('GET /user');
      const launch = store.dispatch(users.setInitial());
      launches.push(() => {
        respond();
        return launch;
      });
      await waitFor(() => expect(requestsOf('GET /user')).toHaveLength(launches.length));
    }
    for (const index of order) await launches[index]?.();
    expect(getUsers()).toMatchObject({ isSignedIn: true, isReady: true });
    expect(getAuthorizationToken()).toBeDefined();
  });

  it('stays signed in when the launch is retried for another reason', async () => {
    await signIn(CAMILLE);
    await restartApp();
    marketplace.mockResponse('GET /user', FAILURE);
    await store.dispatch(users.setInitial());
    expect(getUsers()).toMatchObject({ isSignedIn: true, isReady: true, current: { email: CAMILLE.email } });
    expect(getAuthorizationToken()).toBeDefined();
  });

  it.each([
    ['has expired', 401],
    ['could not be restored', 500],
  ])('is logged out of the support chat before the next customer, if the session %s', async (_, status) => {
    await signIn(CAMILLE);
    marketplace.mockResponse('GET /user', { status, body: {} });
    await restartApp();
    expect(callsTo('social')).toEqual(status === 401 ? ['logOut'] : []);
    await signIn(OLIVER);
    expect(callsTo('messenger')).toEqual(['logOut', 'logIn', 'logEvent']);
  });

  it('still receives push notifications when the push service fails at launch', async () => {
    await signIn(CAMILLE);
    standIns.fail('push');
    await store.dispatch(users.setInitial());
    await store.dispatch(users.fetchCustomer());
    expect(getUsers().isSignedIn).toBe(true);
    expect(requestsOf('PUT /user')).not.toContainEqual(PUSH_UNSUBSCRIPTION);
  });

  it('can use the app even when the storage fails', async () => {
    const locked = () => Promise.reject(new Error('locked'));
    const locks = (['getItem', 'setItem', 'removeItem'] as const).map((operation) =>
      jest.spyOn(secureStore, operation).mockImplementation(locked),
    );
    await restartApp();
    expect(getUsers().isReady).toBe(true);
    await signIn(CAMILLE);
    expect(getUsers().isSignedIn).toBe(true);
    await store.dispatch(users.signout());
    expect(getUsers().isSignedIn).toBe(false);
    for (const lock of locks) lock.mockRestore();
  });
});
