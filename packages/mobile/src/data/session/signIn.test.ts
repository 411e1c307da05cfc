import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { getCurrentCountry } from '@tolvik/common/country';
import { getAuthorizationToken } from '@/core/http/client';
import { USER_COUNTRY } from '@/core/storage/keys';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { push } from '@/integrations/push/push';
import { standIns } from '@/integrations/standIns';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import {
  callsTo,
  closePhone,
  getUsers,
  marketplace,
  openPhone,
  requestsOf,
  restartApp,
  signIn,
  store,
} from '@/testing/phone';
import { setCountry } from './country';

const { users } = actions;

beforeEach(openPhone);
afterEach(closePhone);

describe('signing in', () => {
  it('shows the error and stops loading when the password is wrong', async () => {
    await store.dispatch(users.signin({ ...CAMILLE, password: 'wrong' }));
    expect(getUsers()).toMatchObject({
      isSignedIn: false,
      isLoading: false,
      errors: ['Incorrect email or password'],
    });
  });

  it.each([
    ['accepted', CAMILLE],
    ['refused', { ...CAMILLE, password: 'wrong' }],
  ])('uses the latest attempt when an older one is %s afterwards', async (_, older) => {
    const respond = marketplace.holdResponse('POST /session');
    const late = store.dispatch(users.signin(older));
    await waitFor(() => expect(requestsOf('POST /session')).toHaveLength(1));
    await store.dispatch(users.signin(OLIVER));
    const token = getAuthorizationToken();
    respond();
    await late;
    expect(getUsers()).toMatchObject({ isSignedIn: true, errors: [], current: { email: OLIVER.email } });
    expect(getAuthorizationToken()).toBe(token);
  });

  it('uses the latest attempt when an older one was accepted but still waits for the push service', async () => {
    let respond = (_id: string) => {};
    const subscription = new Promise<string>((resolve) => {
      respond = resolve;
    });
    const readId = jest.spyOn(push, 'getSubscriptionId').mockReturnValueOnce(subscription);
    const late = store.dispatch(users.signin(CAMILLE));
    await waitFor(() => expect(readId.mock.calls).toHaveLength(1));

    await signIn(OLIVER);
    respond('push-subscription');
    await late;
    expect(getUsers().current.email).toBe(OLIVER.email);
    const pushLogins = standIns.calls.filter(
      ({ service, operation }) => service === 'push' && operation === 'logIn',
    );
    expect(pushLogins.map(({ args }) => args)).toEqual([['cus_oliver']]);
  });

  it('ends with an error message when the successful response is incomplete', async () => {
    marketplace.injectFault('POST /session', { garble: true });
    await store.dispatch(users.signin(CAMILLE));
    expect(getUsers()).toMatchObject({ isSignedIn: false, isLoading: false });
    expect(getUsers().errors).toEqual(['An unknown error occurred as we were processing your request']);
  });

  it("switches the app to the customer's country and its catalogue", async () => {
    await AsyncStorage.setItem(USER_COUNTRY, 'FR');
    const respond = marketplace.holdResponse('GET /universes');
    const frenchCatalogue = store.dispatch(actions.universes.fetch());
    await waitFor(() => expect(requestsOf('GET /universes')).toHaveLength(1));
    await store.dispatch(users.signin(OLIVER));
    await waitFor(() => expect(store.getState().universes.isLoaded).toBe(true));
    respond();
    await frenchCatalogue;
    expect(store.getState().universes.country).toBe('GB');
    expect(requestsOf('GET /universes')[1]?.headers['tolvik-country']).toBe('GB');
    expect(await AsyncStorage.getItem(USER_COUNTRY)).toBe('GB');
  });

  it('opens the account in its country after the app has ended during the sign-in', async () => {
    jest.spyOn(push, 'getSubscriptionId').mockReturnValueOnce(new Promise(() => {}));
    store.dispatch(users.signin(OLIVER));
    await waitFor(() => expect(callsTo('messenger')).toContain('logIn'));
    await restartApp();
    await setCountry();
    expect(getUsers().current.email).toBe(OLIVER.email);
    expect(getCurrentCountry()).toBe('GB');
  });

  it('fills the sign-up form with the name that Apple only sends to the app', async () => {
    marketplace.mockResponse('POST /user/create_with_token', {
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

  it('creates the account with the address and the universe of the booking', async () => {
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

it('combines several cookies into one header for the web site', async () => {
  const date = 'Wed, 21 Oct 2037 07:28:00 GMT';
  const headers = { 'set-cookie': `a=1; Expires=${date}, b=2; Path=/` };
  marketplace.mockResponse('POST /session', { headers });
  await store.dispatch(users.fetchSessionHash());
  expect(getUsers().sessionHash).toBe(`a=1; Expires=${date}; b=2; Path=/`);
});

it('registers the phone after the customer has allowed push notifications', async () => {
  await store.dispatch(users.signin(CAMILLE));
  const updates = requestsOf('PUT /user').length;
  const user = getCurrentUser(store.getState());
  await store.dispatch(users.pushNotificationsSubscribed(user));
  expect(requestsOf('PUT /user')).toHaveLength(updates);
  window.standInSettings = { push: { granted: true, id: 'allowed' } };
  await store.dispatch(users.pushNotificationsSubscribed(user));
  window.standInSettings = undefined;
  expect(requestsOf('PUT /user').at(-1)?.body).toMatchObject({ user: { one_signal_user_id: 'allowed' } });
});
