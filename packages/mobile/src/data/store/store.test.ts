import { waitFor } from '@testing-library/react-native';
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { intercomShowMessenger } from '@/integrations/messenger/messengerService';
import { CAMILLE } from '@/testing/openMarketplace';
import { callsTo, closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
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

  store.dispatch({ type: 'USER_SIGNOUT' });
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
  store.dispatch({ type: 'USER_SET_SESSION_HASH', payload: 'SECRET' });
  store.dispatch({ type: 'BASKET_POTENTIAL_VALIDATION_START' });
  store.dispatch({
    type: 'BASKET_POTENTIAL_VALIDATION_SUCCESS',
    payload: { stripe_client_secret: 'SECRET' },
  });
  const address = { zip_code: '75009', address_details: 'SECRET door code' };
  store.dispatch(actions.basket.setBasketAttributeValue('address', address));
  store.dispatch(actions.basket.setBasketAttributeValue('comments', 'SECRET place of the key'));
  const activity = { kind: 'other', title: 'Autres', comment: 'SECRET name of the school' };
  store.dispatch(actions.basket.setBasketAttributeValue('activities', [activity]));
  store.dispatch({ type: 'BASKET_POTENTIAL_CREATED', potential: { ...address, comments: 'SECRET' } });

  const reported = JSON.stringify(removeSecrets(store.getState()));
  expect(JSON.stringify(store.getState()).match(/SECRET/g)).toHaveLength(9);
  expect(reported).not.toContain('SECRET');
  expect(reported).toContain('75009');
});

it.each([null, {}, { data: null }])(
  'keeps the customer when the response to an update is %j',
  async (body) => {
    await store.dispatch(actions.users.signin(CAMILLE));
    const customer = store.getState().users.current;
    marketplace.mockResponse('PUT /user', { body });
    await store.dispatch(actions.users.update({ first_name: 'Nora' }));
    expect(store.getState().users).toMatchObject({ current: customer, isUpdated: false, isUpdating: false });
  },
);

it.each([
  ['is lost', true],
  ['arrives late', false],
])('keeps a newer profile when the response to an older one %s', async (_, drop) => {
  await store.dispatch(actions.users.signin(CAMILLE));
  // The sign-in sends the phone's data without waiting for the response.
  await waitFor(() => expect(requestsOf('PUT /user')).toHaveLength(1));
  const save = (last_name: string) => store.dispatch(actions.users.update({ last_name }));
  const getSavedName = () => marketplace.state.accounts.findByEmail(CAMILLE.email)?.user.last_name;

  const { promise, resolve: respond } = Promise.withResolvers<void>();
  const removeFault = marketplace.injectFault('PUT /user', { until: promise, drop });
  const older = save('Grand');
  await waitFor(() => expect(getSavedName()).toBe('Grand'));
  removeFault();
  await save('Petit');
  respond();
  await older;
  expect([getSavedName(), store.getState().users.current.last_name]).toEqual(['Petit', 'Petit']);
});

const NEW_PHONE = '+33 6 99 99 99 99';
const changePhoneOnWebSite = () => {
  const account = marketplace.state.accounts.findByEmail(CAMILLE.email);
  if (account) account.user.phone = NEW_PHONE;
};

it.each([
  ['a newer response', () => store.dispatch(actions.users.fetchCustomer())],
  ['the response to a change', () => store.dispatch(actions.users.update({ company: 'Ada & Co' }))],
])('does not replace %s by an older one that arrives late', async (_, fetchNewer) => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const respond = marketplace.holdResponse('GET /user');
  const older = store.dispatch(actions.users.fetchCustomer());
  await waitFor(() => expect(requestsOf('GET /user')).toHaveLength(1));
  changePhoneOnWebSite();
  await fetchNewer();
  respond();
  await older;
  expect(store.getState().users.current.phone).toBe(NEW_PHONE);
});

it('keeps the same basket when the customer has not changed, so that the screens don’t render again', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const customer = getCustomerFromUser(store.getState().users.current);
  store.dispatch(actions.basket.setBasketAttributeValue('customer', customer));
  const { basket } = store.getState();
  await store.dispatch(actions.users.fetchCustomer());
  expect(store.getState().basket).toBe(basket);
});

it('forgets a membership that the server no longer sends', async () => {
  const receive = (body: object) => {
    marketplace.mockResponse('GET /user', { body: { email: CAMILLE.email, ...body } });
    return store.dispatch(actions.users.fetchCustomer());
  };
  await receive({ membership: { origin: 'paid' } });
  expect(store.getState().users.current.membership).toBeDefined();
  await receive({});
  expect(store.getState().users.current.membership).toBeUndefined();
});

it.each([
  ['uses the new phone number', true, NEW_PHONE],
  ['keeps the phone number of another person', false, '+33 6 12 34 56 78'],
])('in a booking that is being prepared, %s', async (_, isForSelf, phone) => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const customer = {
    salutation: 'Mme',
    first_name: 'Nora',
    last_name: 'Ly',
    phone: '+33 6 12 34 56 78',
  } as const;
  store.dispatch(actions.basket.setBasketAttributeValue('isBookingForSelf', isForSelf));
  store.dispatch(actions.basket.setBasketAttributeValue('customer', customer));
  changePhoneOnWebSite();
  await store.dispatch(actions.users.fetchCustomer());
  expect(store.getState().basket.customer.phone).toBe(phone);
});

it('keeps the conversation with the support when the email address changes', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await store.dispatch(actions.users.update({ email: 'new@tolvik.test' }));
  await intercomShowMessenger(store.getState().users.current);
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
    expect({ isLoaded, result }).toEqual({ isLoaded: false, result: null });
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
  expect(store.getState().proAccounts.previousPros).toMatchObject({ isLoaded: true, all: [pros[0]] });

  marketplace.injectFault('GET /customer/pro_accounts/previous', { drop: true });
  await fetchPros();
  expect(store.getState().proAccounts.previousPros).toMatchObject({ isLoaded: false, all: [] });
});
