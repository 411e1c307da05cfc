import AsyncStorage from '@react-native-async-storage/async-storage';
import { setCurrentCountry } from '@tolvik/common/country';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { setAuthorizationToken } from '@/data/http/client';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { TOLVIK_TOKEN, USER_COUNTRY } from '@/data/storage/keys';
import { secureStore } from '@/data/storage/secureStore';
import { actions } from '@/data/store/actions';
import { init as initStoreErrors } from '@/data/store/conventions/notifyError';
import { createStore } from '@/data/store/store';
import type { Service } from '@/integrations/standIns';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { type Marketplace, openMarketplace } from '../../../jest/openMarketplace';

const CAMILLE = { email: 'camille@tolvik.test', password: 'bonjour2024' };
const OLIVER = { email: 'oliver@tolvik.test', password: 'hello2024' };
/** A request that ends the customer's pushes. */
const WITHOUT_PUSHES = expect.objectContaining({
  body: { user: expect.objectContaining({ one_signal_user_id: null }) },
});
const { users } = actions;

let marketplace: Marketplace;
let store: ReturnType<typeof createStore>;

/** What a closed app forgets. */
const restart = async () => {
  setAuthorizationToken(null);
  queryClient.clear();
  resetStandIns();
  store = createStore();
  await store.dispatch(users.setInitial());
};

const getUsers = () => store.getState().users;
const requestsOf = (route: string) =>
  marketplace.requests.filter(({ method, path }) => `${method} ${path}` === route);
const callsTo = (service: Service) =>
  standIns.calls.filter((call) => call.service === service).map(({ operation }) => operation);
const everythingKept = async () =>
  JSON.stringify([
    store.getState(),
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey, state }) => [queryKey, state.data]),
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  ]);
const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise(setImmediate);
};

beforeEach(async () => {
  marketplace = await openMarketplace();
  initStoreErrors(errorNotifier);
  setCurrentCountry('FR');
  await AsyncStorage.clear();
  await restart();
});
afterEach(async () => {
  jest.useRealTimers();
  queryClient.clear();
  await marketplace.close();
});

describe('a customer who comes back', () => {
  it('is still signed in after a restart, without being announced to the messenger again', async () => {
    await store.dispatch(users.signin(CAMILLE));
    expect(callsTo('messenger')).toEqual(['logIn', 'logEvent']);

    await restart();
    expect(getUsers()).toMatchObject({
      isSignedIn: true,
      isReady: true,
      current: { email: CAMILLE.email, one_signal_user_id: 'push-subscription' },
    });
    expect(callsTo('messenger')).toEqual([]);
    expect(callsTo('push')).toContain('logIn');
  });

  it.each([
    ['forgets a session that the marketplace refuses', { status: 401, body: { error: 'Expired' } }, false],
    ['keeps a session for later when the marketplace fails', { status: 500, body: {} }, true],
    ['opens no session for an answer about nobody', { body: {} }, true],
  ])('%s', async (_, replacement, isKept) => {
    await store.dispatch(users.signin(CAMILLE));
    marketplace.replaceAnswer('GET /user', replacement);
    await restart();
    expect(getUsers()).toMatchObject({ isSignedIn: false, isReady: true, current: {} });
    expect((await AsyncStorage.getItem(TOLVIK_TOKEN)) !== null).toBe(isKept);
  });

  it('still gets pushes when the push service fails at launch', async () => {
    await store.dispatch(users.signin(CAMILLE));
    standIns.fail('push');
    await store.dispatch(users.setInitial());
    await store.dispatch(users.fetchMembership());
    expect(getUsers().isSignedIn).toBe(true);
    expect(requestsOf('PUT /user')).not.toContainEqual(WITHOUT_PUSHES);
  });

  it('gets in even when the phone can neither read nor write', async () => {
    const locked = () => Promise.reject(new Error('locked'));
    const locks = (['getItem', 'setItem', 'removeItem'] as const).map((operation) =>
      jest.spyOn(secureStore, operation).mockImplementation(locked),
    );
    await restart();
    expect(getUsers().isReady).toBe(true);
    await store.dispatch(users.signin(CAMILLE));
    expect(getUsers().isSignedIn).toBe(true);
    await store.dispatch(users.signout());
    expect(getUsers().isSignedIn).toBe(false);
    for (const lock of locks) lock.mockRestore();
  });
});

describe('signing out', () => {
  /** All that the app may hold of a customer. */
  const fillApp = async () => {
    await store.dispatch(users.signin(CAMILLE));
    await store.dispatch(users.fetchSessionHash());
    store.dispatch(actions.newUser.set({ first_name: 'Camille' }));
    queryClient.setQueryData(['bookings', 'camille'], { first_name: 'Camille' });
    queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_cleaning: true });
    expect(getUsers().sessionHash).toMatch(/^_tolvik_session=/);
  };

  const expectNothingOfCamille = async () => {
    expect(getUsers()).toMatchObject({ isSignedIn: false, current: {}, sessionHash: undefined });
    expect(await everythingKept()).not.toMatch(/camille|_tolvik_session/i);
    expect(queryClient.getQueryData(FEATURES_QUERY_KEY)).toEqual({ membership_cleaning: true });
  };

  const expectRoomForOliver = async () => {
    await restart();
    expect(getUsers()).toMatchObject({ isSignedIn: false, isReady: true });
    await store.dispatch(users.signin(OLIVER));
    await store.dispatch(users.fetchMembership());
    expect(getUsers().current).toMatchObject({ email: OLIVER.email, membership: null });
    expect(await everythingKept()).not.toMatch(/camille/i);
  };

  it.each([
    ['answers', () => {}],
    ['fails', () => marketplace.replaceAnswer('DELETE /session', { status: 500, body: '<html>' })],
    ['breaks the connection', () => marketplace.disturb('DELETE /session', { drop: true })],
  ])('leaves nothing behind when the marketplace %s', async (_, prepare) => {
    await fillApp();
    prepare();
    await store.dispatch(users.signout());
    expect(requestsOf('PUT /user').at(-1)?.body).toMatchObject({ user: { one_signal_user_id: null } });
    expect(requestsOf('DELETE /session')).toHaveLength(1);
    await expectNothingOfCamille();
    await expectRoomForOliver();
  });

  it('waits 5 seconds for a silent marketplace, and no longer', async () => {
    await fillApp();
    for (const route of ['PUT /user', 'DELETE /session']) marketplace.disturb(route, { delay: 500 });
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    const updates = requestsOf('PUT /user').length;
    const leaving = store.dispatch(users.signout());
    await until(() => requestsOf('PUT /user').length > updates);
    jest.advanceTimersByTime(4999);
    expect(getUsers().isSignedIn).toBe(true);
    jest.advanceTimersByTime(1);
    await until(() => jest.getTimerCount() > 0);
    jest.advanceTimersByTime(1);
    await leaving;
    jest.useRealTimers();

    await expectNothingOfCamille();
    await until(() => requestsOf('DELETE /session').length === 1);
    expect(requestsOf('DELETE /session')[0]?.headers.authorization).toBeTruthy();
    await expectRoomForOliver();
  });

  it.each<Service>(['push', 'messenger', 'analytics', 'attribution', 'errors', 'social'])(
    'and signing in both work while %s fails',
    async (service) => {
      standIns.fail(service);
      await fillApp();
      await store.dispatch(users.signout());
      expect(callsTo('push')).toContain('logOut');
      expect(callsTo('messenger')).toContain('logOut');
      expect(callsTo('analytics')).toContain('reset');
      expect(callsTo('social')).toContain('logOut');
      await expectNothingOfCamille();
    },
  );

  it('is not undone by answers that were still on their way', async () => {
    await fillApp();
    const arrived = marketplace.requests.length;
    const undisturb = ['PUT /user', 'GET /user', 'POST /session'].map((route) =>
      marketplace.disturb(route, { delay: 300 }),
    );
    const late = [
      store.dispatch(users.update({ first_name: 'Camille' })),
      store.dispatch(users.fetchMembership()),
      store.dispatch(users.fetchSessionHash()),
    ];
    await until(() => marketplace.requests.length === arrived + late.length);
    await new Promise((resolve) => setTimeout(resolve, 20));
    for (const end of undisturb) end();
    await store.dispatch(users.signout());
    await store.dispatch(users.signin(OLIVER));
    await Promise.all(late);
    expect(getUsers()).toMatchObject({
      isUpdating: false,
      isLoading: false,
      current: { email: OLIVER.email },
    });
    expect(await everythingKept()).not.toMatch(/camille|_tolvik_session/i);
  });

  it('leaves pushes to the phone that got them last', async () => {
    await store.dispatch(users.signin(CAMILLE));
    window.standInSettings = { push: { id: 'another-subscription' } };
    await store.dispatch(users.signout());
    window.standInSettings = undefined;
    expect(requestsOf('PUT /user')).not.toContainEqual(WITHOUT_PUSHES);
  });

  it('follows the end of the account, which needs no further request', async () => {
    await fillApp();
    await store.dispatch(users.deleteAccount());
    expect(getUsers().deletion).toMatchObject({ isSuccess: true, isLoading: false });
    expect(requestsOf('DELETE /session')).toHaveLength(0);
    expect(callsTo('push')).toContain('logOut');
    await expectNothingOfCamille();
    await expectRoomForOliver();
  });

  it('does not follow when the account could not be deleted', async () => {
    await fillApp();
    marketplace.replaceAnswer('DELETE /user', { status: 422, body: { errors: ['A booking is under way'] } });
    await store.dispatch(users.deleteAccount());
    expect(getUsers()).toMatchObject({
      isSignedIn: true,
      deletion: { isLoading: false, errors: ['A booking is under way'] },
    });
  });
});

describe('signing in', () => {
  it('shows what is wrong and can be tried again', async () => {
    await store.dispatch(users.signin({ ...CAMILLE, password: 'wrong' }));
    expect(getUsers()).toMatchObject({
      isSignedIn: false,
      isLoading: false,
      errors: ['Incorrect email or password'],
    });
  });

  it('ends with a text when the accepting answer is cut off', async () => {
    marketplace.disturb('POST /session', { garble: true });
    await store.dispatch(users.signin(CAMILLE));
    expect(getUsers()).toMatchObject({ isSignedIn: false, isLoading: false });
    expect(getUsers().errors).toEqual(['An unknown error occurred as we were processing your request']);
  });

  it("moves the app to the customer's country and its catalogue", async () => {
    await AsyncStorage.setItem(USER_COUNTRY, 'FR');
    await store.dispatch(users.signin(OLIVER));
    await until(() => store.getState().universes.isLoaded);
    expect(requestsOf('GET /universes')[0]?.headers['tolvik-country']).toBe('GB');
    expect(await AsyncStorage.getItem(USER_COUNTRY)).toBe('GB');
  });

  it('keeps the name that only Apple tells for the sign-up form', async () => {
    marketplace.replaceAnswer('POST /user/create_with_token', {
      status: 422,
      body: { email: 'lea@social.test' },
    });
    const credentials = {
      provider: 'apple',
      accessToken: 'new',
      firstName: 'Léa',
      lastName: 'Moreau',
    } as const;
    await store.dispatch(users.oauthConnect(true)(credentials));
    expect(getUsers()).toMatchObject({
      isLoading: false,
      thirdPartyAuth: {
        authorized: true,
        partialUser: { email: 'lea@social.test', first_name: 'Léa', last_name: 'Moreau' },
      },
    });
  });

  it('follows a sign-up with the address and the universe that the customer chose', async () => {
    const { address_details, ...address } = {
      address: '3 Rue Lepic, 75018 Paris, France',
      zip_code: '75018',
      city: 'Paris',
      address_details: 'Left door',
    };
    const newUser = {
      salutation: 'Mme',
      first_name: 'Léa',
      last_name: 'Moreau',
      phone: '+33612345679',
    } as const;
    store.dispatch(
      actions.newUser.set({
        ...newUser,
        email: 'lea@tolvik.test',
        password: 'secret1',
        address_details,
        address,
      }),
    );
    await store.dispatch(users.signup());
    expect(requestsOf('POST /user')[0]?.body).toEqual({
      user: {
        ...newUser,
        ...address,
        address_details,
        email: 'lea@tolvik.test',
        password: 'secret1',
        universe_creation: 'haircut',
        country_code: 'FR',
      },
    });
    expect(getUsers()).toMatchObject({ isSignedIn: true, current: { first_name: 'Léa' } });
    expect(store.getState().newUser.password).toBe('');
  });
});

it('joins several cookies into one header for the customer area', async () => {
  const date = 'Wed, 21 Oct 2037 07:28:00 GMT';
  const headers = { 'set-cookie': `a=1; Expires=${date}, b=2; Path=/` };
  marketplace.replaceAnswer('POST /session', { headers });
  await store.dispatch(users.fetchSessionHash());
  expect(getUsers().sessionHash).toBe(`a=1; Expires=${date}; b=2; Path=/`);
});

it('registers the phone once pushes are allowed', async () => {
  await store.dispatch(users.signin(CAMILLE));
  const updates = requestsOf('PUT /user').length;
  const { current } = getUsers();
  await store.dispatch(users.pushNotificationsSubscribed(current as never));
  expect(requestsOf('PUT /user')).toHaveLength(updates);
  window.standInSettings = { push: { granted: true, id: 'allowed' } };
  await store.dispatch(users.pushNotificationsSubscribed(current as never));
  window.standInSettings = undefined;
  expect(requestsOf('PUT /user').at(-1)?.body).toMatchObject({ user: { one_signal_user_id: 'allowed' } });
});
