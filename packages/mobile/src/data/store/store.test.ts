/*
 * Drives the shared store through its actions, with a simulated marketplace in place of the
 * server, and checks the resulting state. The tests cover what a sign-out clears, what error
 * reports may contain, and how slices react to empty, incomplete or failed responses. Responses
 * and faults are set up before the action that meets them.
 */
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { intercomShowMessenger } from '@/integrations/messenger/messengerService';
import { CAMILLE } from '@/testing/openMarketplace';
import { callsTo, closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { actions } from './actions';
import { removeSecrets } from './removeSecrets';
import * as newUser from './slices/newUser';
import * as proAccounts from './slices/proAccounts';

beforeEach(openPhone);
afterEach(closePhone);

it('deletes the data of the customer at sign-out, and keeps the catalogue', async () => {
  await store.dispatch(actions.universes.fetch());
  store.dispatch(actions.newUser.set({ email: 'nora@example.test' }));
  store.dispatch(actions.basket.setBasketAttributeValue('address', { zip_code: '75009' }));
  await store.dispatch(actions.proAccounts.checkAvailability());
  expect(store.getState().proAccounts.availability).toMatchObject({ isLoaded: true, available: true });

  // Dispatches the bare action, so that the reducers alone have to clear the data.
  store.dispatch({ type: 'USER_SIGNOUT' });
  // Takes out the slices that are not compared. A slice added to the store ends up in
  // `customerState`, so this test fails until that slice is considered here.
  const { universes, config, users, ...customerState } = store.getState();
  expect(customerState).toEqual({
    basket: INITIAL_BASKET,
    newUser: newUser.initialState,
    proAccounts: proAccounts.initialState,
  });
  expect(universes.all).not.toHaveLength(0);
});

it('includes the basket in error reports, but no secrets', () => {
  store.dispatch(actions.newUser.set({ email: 'nora@example.test', password: 'SECRET' }));
  store.dispatch({
    type: 'USER_OAUTH_CONNECT_START',
    payload: { provider: 'google', accessToken: 'SECRET' },
  });
  // Must come after the start of the provider connection, which resets the users slice and would
  // erase the hash.
  store.dispatch({ type: 'USER_SET_SESSION_HASH', payload: 'SECRET' });
  const address = { zip_code: '75009', address_details: 'SECRET door code' };
  store.dispatch(actions.basket.setBasketAttributeValue('address', address));
  store.dispatch(actions.basket.setBasketAttributeValue('comments', 'SECRET place of the key'));
  const activity = { kind: 'other', title: 'Autres', comment: 'SECRET name of the school' };
  store.dispatch(actions.basket.setBasketAttributeValue('activities', [activity]));
  // Puts a second copy of the address into the state, with its own comments, so that copies have
  // to be cleaned as well.
  store.dispatch({ type: 'BASKET_POTENTIAL_CREATED', potential: { ...address, comments: 'SECRET' } });

  const reported = JSON.stringify(removeSecrets(store.getState()));
  // Makes sure that the secrets did reach the state, or the next check would prove nothing.
  // Password, access token, session hash, door code, comments and activity comment make six, and
  // the potential adds its door code and comments, which makes eight.
  expect(JSON.stringify(store.getState()).match(/SECRET/g)).toHaveLength(8);
  expect(reported).not.toContain('SECRET');
  // The zip code has to survive, so removing the whole basket would not pass.
  expect(reported).toContain('75009');
});

// Bodies without a profile: reading them as a customer would empty the saved one.
it.each([null, {}, { data: null }])(
  'keeps the customer when the response to an update is %j',
  async (body) => {
    await store.dispatch(actions.users.signin(CAMILLE));
    const customer = store.getState().users.current;
    marketplace.mockResponse('PUT /user', { body });
    await store.dispatch(actions.users.update({ first_name: 'Nora' }));
    // `isUpdated` stays false, so such a response does not count as a saved change.
    expect(store.getState().users).toMatchObject({ current: customer, isUpdated: false, isUpdating: false });
  },
);

it('forgets a membership that the server no longer sends', async () => {
  const receive = (body: object) => {
    // The email is in each response, so the two calls below differ only in the membership.
    marketplace.mockResponse('GET /user', { body: { email: CAMILLE.email, ...body } });
    return store.dispatch(actions.users.fetchCustomer());
  };
  await receive({ membership: { origin: 'paid' } });
  expect(store.getState().users.current.membership).toBeDefined();
  await receive({});
  expect(store.getState().users.current.membership).toBeUndefined();
});

it('keeps the conversation with the support when the email address changes', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await store.dispatch(actions.users.update({ email: 'new@tolvik.test' }));
  await intercomShowMessenger(store.getState().users.current);
  // The address in the store is now the new one. A `logOut` call would mean that the chat took it
  // for another customer.
  expect(callsTo('messenger')).toContain('showConversations');
  expect(callsTo('messenger')).not.toContain('logOut');
});

describe('the email address in a sign-up', () => {
  const check = async (email: string) => {
    await store.dispatch(actions.newUser.checkEmailTaken({ email }));
    return store.getState().newUser.emailTaken;
  };

  it('is available or taken', async () => {
    expect(await check('nora@example.test')).toMatchObject({ isLoaded: true, result: false });
    expect(await check(CAMILLE.email)).toMatchObject({ isLoaded: true, result: true });
  });

  it.each([
    ['fails', () => marketplace.mockResponse('POST /user/email_exists', { status: 500 })],
    ['is busy', () => marketplace.mockResponse('POST /user/email_exists', { status: 429 })],
    ['cannot be reached', () => marketplace.injectFault('POST /user/email_exists', { drop: true })],
  ])('is not marked as checked when the server %s', async (_, causeError) => {
    causeError();
    const { isLoaded, result, errors } = await check('nora@example.test');
    // The result is null and not false, because false means that the address is available, which
    // nobody has confirmed.
    expect({ isLoaded, result }).toEqual({ isLoaded: false, result: null });
    // Exactly one text, with at least one word character, so an empty message fails.
    expect(errors).toEqual([expect.stringMatching(/\w/)]);
  });
});

it('only lists pros who are still active, and none when the request fails', async () => {
  const pros = [
    { public_id: 'pro_1', status: 'valid' },
    { public_id: 'pro_2', status: 'paused' },
  ];
  const fetchPros = () =>
    store.dispatch(actions.proAccounts.fetchPreviousPros({ universe: 'haircut', zipCode: '75009' }));
  marketplace.mockResponse('GET /customer/pro_accounts/previous', { body: { data: pros }, times: 1 });
  await fetchPros();
  // `pro_2` is paused and must be filtered out, which leaves `pro_1`.
  expect(store.getState().proAccounts.previousPros).toMatchObject({ isLoaded: true, all: [pros[0]] });

  // The list still holds `pro_1` at this point, so the empty list below shows that a failure
  // clears it.
  marketplace.injectFault('GET /customer/pro_accounts/previous', { drop: true });
  await fetchPros();
  expect(store.getState().proAccounts.previousPros).toMatchObject({ isLoaded: false, all: [] });
});
