import AsyncStorage from '@react-native-async-storage/async-storage';
import { TOLVIK_TOKEN } from '@/data/storage/keys';
import { secureStore } from '@/data/storage/secureStore';
import { actions } from '@/data/store/actions';
import { standIns } from '@/integrations/standIns';
import { CAMILLE } from '../../../jest/openMarketplace';
import {
  callsTo,
  closePhone,
  getUsers,
  marketplace,
  openPhone,
  PUSH_UNSUBSCRIPTION,
  requestsOf,
  restartApp,
  store,
  until,
} from '../../../jest/phone';

const { users } = actions;

beforeEach(openPhone);
afterEach(closePhone);

describe('a customer who comes back', () => {
  it('is still signed in after a restart, and is not logged in to the messenger again', async () => {
    await store.dispatch(users.signin(CAMILLE));
    expect(callsTo('messenger')).toEqual(['logIn', 'logEvent']);

    await restartApp();
    expect(getUsers()).toMatchObject({
      isSignedIn: true,
      isReady: true,
      current: { email: CAMILLE.email, one_signal_user_id: 'push-subscription' },
    });
    expect(callsTo('messenger')).toEqual([]);
    expect(callsTo('push')).toContain('logIn');
  });

  it.each([
    ['loses a session that the server rejects', { status: 401, body: { error: 'Expired' } }, false],
    ['keeps the session for the next launch when the server fails', { status: 500, body: {} }, true],
    ['is not signed in by a response without a user', { body: {} }, true],
  ])('%s', async (_, replacement, isKept) => {
    await store.dispatch(users.signin(CAMILLE));
    marketplace.mockResponse('GET /user', replacement);
    await restartApp();
    expect(getUsers()).toMatchObject({ isSignedIn: false, isReady: true, current: {} });
    expect((await AsyncStorage.getItem(TOLVIK_TOKEN)) !== null).toBe(isKept);
  });

  it('stays signed in when the launch is retried and the first request fails afterwards', async () => {
    await store.dispatch(users.signin(CAMILLE));
    marketplace.mockResponse('GET /user', { status: 500, body: {}, times: 1 });
    const respond = marketplace.holdResponse('GET /user');
    const first = store.dispatch(users.setInitial());
    await until(() => requestsOf('GET /user').length === 1);
    await store.dispatch(users.setInitial());
    respond();
    await first;
    expect(getUsers().isSignedIn).toBe(true);
  });

  it('still receives push notifications when the push service fails at launch', async () => {
    await store.dispatch(users.signin(CAMILLE));
    standIns.fail('push');
    await store.dispatch(users.setInitial());
    await store.dispatch(users.fetchMembership());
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
    await store.dispatch(users.signin(CAMILLE));
    expect(getUsers().isSignedIn).toBe(true);
    await store.dispatch(users.signout());
    expect(getUsers().isSignedIn).toBe(false);
    for (const lock of locks) lock.mockRestore();
  });
});
