import AsyncStorage from '@react-native-async-storage/async-storage';
import { MutationObserver, QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import { getAuthorizationToken } from '@/core/http/client';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { files } from '@/integrations/files/files';
import { type Service, standIns } from '@/integrations/standIns';
import { webCookies } from '@/integrations/webView/webCookies';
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

beforeEach(openPhone);
afterEach(closePhone);

/** Everything that the app keeps outside of its screens, as one text. */
const readAllData = async () =>
  JSON.stringify([
    store.getState(),
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey, state }) => [queryKey, state.data]),
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  ]);

describe('signing out', () => {
  /** All kinds of customer data that the app can store. */
  const fillApp = async () => {
    await signIn(CAMILLE);
    await store.dispatch(users.fetchSessionHash());
    store.dispatch(actions.newUser.set({ first_name: 'Camille' }));
    queryClient.setQueryData(['bookings', 'camille'], { first_name: 'Camille' });
    queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_cleaning: true });
    expect(getUsers().sessionHash).toMatch(/^_tolvik_session=/);
  };

  const expectCamillesDataDeleted = async () => {
    expect(getAuthorizationToken()).toBeUndefined();
    expect(getUsers()).toMatchObject({ isSignedIn: false, current: {}, sessionHash: undefined });
    expect(await readAllData()).not.toMatch(/camille|_tolvik_session/i);
    expect(queryClient.getQueryData(FEATURES_QUERY_KEY)).toEqual({ membership_cleaning: true });
  };

  const expectOliverCanSignIn = async () => {
    await restartApp();
    expect(getUsers()).toMatchObject({ isSignedIn: false, isReady: true });
    await store.dispatch(users.signin(OLIVER));
    await store.dispatch(users.fetchCustomer());
    expect(getUsers().current).toMatchObject({ email: OLIVER.email, membership: null });
    expect(await readAllData()).not.toMatch(/camille/i);
  };

  it.each([
    ['responds', () => {}],
    ['fails', () => marketplace.mockResponse('DELETE /session', { status: 500, body: '<html>' })],
    ['breaks the connection', () => marketplace.injectFault('DELETE /session', { drop: true })],
  ])('deletes all data of the customer when the server %s', async (_, prepare) => {
    await fillApp();
    prepare();
    await store.dispatch(users.signout());
    expect(requestsOf('PUT /user').at(-1)?.body).toMatchObject({ user: { one_signal_user_id: null } });
    expect(requestsOf('DELETE /session')).toHaveLength(1);
    await expectCamillesDataDeleted();
    await expectOliverCanSignIn();
  });

  it('lets the next customer sign in before the server has responded', async () => {
    await fillApp();
    const camille = getAuthorizationToken();
    const updates = requestsOf('PUT /user').length;
    const respond = marketplace.holdResponse('PUT /user');
    const clearCookies = jest.spyOn(webCookies, 'clear');
    const deleteFiles = jest.spyOn(files, 'deleteAll');
    const fetch = jest.spyOn(globalThis, 'fetch');
    const leaving = store.dispatch(users.signout());
    await expectCamillesDataDeleted();
    expect(clearCookies).toHaveBeenCalledTimes(1);
    expect(deleteFiles).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(requestsOf('PUT /user').length).toBeGreaterThan(updates));
    await expectOliverCanSignIn();
    store.dispatch(actions.basket.setBasketAttributeValue('duration', 90));

    respond();
    await leaving;
    expect(getUsers()).toMatchObject({ isSignedIn: true, current: { email: OLIVER.email } });
    expect(store.getState().basket.duration).toBe(90);
    const lastRequests = [requestsOf('PUT /user')[updates], requestsOf('DELETE /session')[0]];
    expect(lastRequests.map((request) => request?.headers.authorization)).toEqual([camille, camille]);
    // The phone now has Oliver's cookies, which Camille's last requests must not send.
    const withoutCookies = fetch.mock.calls.filter(([, options]) => options?.credentials === 'omit');
    expect(withoutCookies.map(([, options]) => options?.method)).toEqual(['PUT', 'DELETE']);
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
      await expectCamillesDataDeleted();
    },
  );

  it('is not undone by pending responses', async () => {
    await fillApp();
    const arrived = marketplace.requests.length;
    const heldResponses = ['PUT /user', 'GET /user', 'POST /session'].map(marketplace.holdResponse);
    const late = [
      store.dispatch(users.update({ first_name: 'Camille' })),
      store.dispatch(users.fetchCustomer()),
      store.dispatch(users.fetchSessionHash()),
    ];
    await waitFor(() => expect(marketplace.requests).toHaveLength(arrived + late.length));
    await store.dispatch(users.signout());
    await store.dispatch(users.signin(OLIVER));
    for (const respond of heldResponses) respond();
    await Promise.all(late);
    expect(getUsers()).toMatchObject({
      isUpdating: false,
      isLoading: false,
      current: { email: OLIVER.email },
    });
    expect(await readAllData()).not.toMatch(/camille|_tolvik_session/i);
  });

  it.each([
    ['a deleted account', 'DELETE /user', () => store.dispatch(users.deleteAccount())],
    ['a new email address', 'PUT /user', () => store.dispatch(users.update({ email: 'camille@new.test' }))],
    [
      'a push subscription',
      'PUT /user',
      () => store.dispatch(users.pushNotificationsSubscribed(getCurrentUser(store.getState()))),
    ],
  ])('keeps the late response to %s from the next customer', async (_, request, change) => {
    window.standInSettings = { push: { granted: true } };
    await signIn(CAMILLE);
    const arrived = requestsOf(request).length;
    const respond = marketplace.holdResponse(request);
    const late = change();
    await waitFor(() => expect(requestsOf(request).length).toBeGreaterThan(arrived));
    store.dispatch(users.signout());
    await signIn(OLIVER);
    const token = getAuthorizationToken();
    standIns.calls.length = 0;
    respond();
    await late;
    window.standInSettings = undefined;
    expect(getAuthorizationToken()).toBe(token);
    const operations = standIns.calls.map(({ operation }) => operation);
    for (const operation of ['logIn', 'logOut', 'updateUser']) expect(operations).not.toContain(operation);
  });

  it('clears the data of a screen that is still open', async () => {
    await fillApp();
    const openScreen = new QueryObserver(queryClient, { queryKey: ['bookings', 'camille'], enabled: false });
    const close = openScreen.subscribe(() => {});
    await store.dispatch(users.signout());
    expect(openScreen.getCurrentResult().data).toBeUndefined();
    close();
  });

  it('keeps the outcome of a pending change from the next customer', async () => {
    const { promise, resolve: respond } = Promise.withResolvers<void>();
    const onSuccess = jest.fn();
    const change = new MutationObserver(queryClient, { mutationFn: () => promise, onSuccess }).mutate(
      undefined,
    );
    await store.dispatch(users.signout());
    respond();
    await change;
    expect(onSuccess).not.toHaveBeenCalled();
  });

  it('cancels a pending sign-in, also for the next launch', async () => {
    const respond = marketplace.holdResponse('POST /session');
    const late = store.dispatch(users.signin(CAMILLE));
    await waitFor(() => expect(requestsOf('POST /session')).toHaveLength(1));
    await store.dispatch(users.signout());
    respond();
    await late;
    await restartApp();
    expect(getUsers().isSignedIn).toBe(false);
  });

  it.each([
    ['does not unsubscribe another phone of the customer', false],
    ['unsubscribes this phone if it was registered with another id since the sign-in', true],
  ])('%s', async (_, isRegistered) => {
    await store.dispatch(users.signin(CAMILLE));
    window.standInSettings = { push: { id: 'another-subscription', granted: true } };
    const customer = getCurrentUser(store.getState());
    if (isRegistered) await store.dispatch(users.pushNotificationsSubscribed(customer));
    await store.dispatch(users.signout());
    window.standInSettings = undefined;
    const updates = expect(requestsOf('PUT /user'));
    if (isRegistered) updates.toContainEqual(PUSH_UNSUBSCRIPTION);
    else updates.not.toContainEqual(PUSH_UNSUBSCRIPTION);
  });

  describe('followed by a quick sign-in', () => {
    const getSubscriptions = () =>
      [CAMILLE, OLIVER].map(
        ({ email }) => marketplace.state.accounts.findByEmail(email)?.device?.one_signal_user_id ?? null,
      );

    it.each([
      ['same customer', 'arrives late', CAMILLE, ['push-subscription', null]],
      ['same customer', 'is lost', CAMILLE, ['push-subscription', null]],
      ['next customer', 'arrives late', OLIVER, [null, 'push-subscription']],
      ['next customer', 'is lost', OLIVER, [null, 'push-subscription']],
    ])(
      'sends pushes only to the %s, even if the unsubscription %s',
      async (_, fault, next, subscriptions) => {
        await store.dispatch(users.signin(CAMILLE));
        await waitFor(() => expect(getSubscriptions()).toEqual(['push-subscription', null]));

        const send = globalThis.fetch;
        const { promise: delay, resolve: deliver, reject: lose } = Promise.withResolvers<void>();
        const fetch = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
          await delay;
          return send(...request);
        });
        const leaving = store.dispatch(users.signout());
        await waitFor(() => expect(fetch).toHaveBeenCalled());
        await store.dispatch(users.signin(next));
        if (fault === 'is lost') lose(new Error('No network'));
        else deliver();
        await leaving;
        await waitFor(() => expect(getSubscriptions()).toEqual(subscriptions));
        await waitFor(() => expect(requestsOf('DELETE /session')).toHaveLength(1));
      },
    );
  });

  it('happens after the account was deleted, without a further request', async () => {
    await fillApp();
    await store.dispatch(users.deleteAccount());
    expect(getUsers().deletion).toMatchObject({ isSuccess: true, isLoading: false });
    expect(requestsOf('DELETE /session')).toHaveLength(0);
    expect(callsTo('push')).toContain('logOut');
    await expectCamillesDataDeleted();
    await expectOliverCanSignIn();
  });

  it('does not happen when the account could not be deleted', async () => {
    await fillApp();
    marketplace.mockResponse('DELETE /user', { status: 422, body: { errors: ['A booking is under way'] } });
    await store.dispatch(users.deleteAccount());
    expect(getUsers()).toMatchObject({
      isSignedIn: true,
      deletion: { isLoading: false, errors: ['A booking is under way'] },
    });
  });
});
