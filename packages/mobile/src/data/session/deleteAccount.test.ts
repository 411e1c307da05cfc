import { actions } from '@/data/store/actions';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, getUsers, marketplace, openCamillesPhone, store } from '@/testing/phone';

const DELETION = 'DELETE /user';

beforeEach(openCamillesPhone);
afterEach(closePhone);

const deleteAccount = async () => {
  await store.dispatch(actions.users.deleteAccount());
  const { isSignedIn, deletion } = getUsers();
  return isSignedIn ? deletion.errors : 'gone';
};

it('ends the session when only the response was lost', async () => {
  marketplace.injectFault(DELETION, { drop: true });
  expect(await deleteAccount()).toBe('gone');
});

it.each([500, 408, 429])(
  'ends the session when the account is gone despite the response %i',
  async (status) => {
    marketplace.mockResponse(DELETION, { status });
    const { accounts } = marketplace.state;
    const account = accounts.findByEmail(CAMILLE.email);
    if (account) accounts.remove(account);
    expect(await deleteAccount()).toBe('gone');
  },
);

it.each([
  ['the request did not reach the server', [DELETION]],
  ['there is no network', [DELETION, 'GET /user']],
])('keeps the session if %s', async (_, lostRequests) => {
  marketplace.mockResponse(DELETION, {});
  for (const request of lostRequests) marketplace.injectFault(request, { drop: true });
  expect(await deleteAccount()).toEqual([expect.stringMatching(/connection/)]);
});

it('does not mistake an expired session for a deleted account', async () => {
  marketplace.mockResponse(DELETION, { status: 500, body: { errors: ['Busy'] } });
  expect(await deleteAccount()).toEqual(['Busy']);
  marketplace.mockResponse(DELETION, { status: 401, body: { errors: ['Sign in'] } });
  expect(await deleteAccount()).toEqual(['Sign in']);
});
