import { actions } from '@/data/store/actions';
import { closePhone, getUsers, marketplace, openCamillesPhone, store } from '../../../jest/phone';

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

it('ends the session at the next attempt if the first could not be checked', async () => {
  marketplace.injectFault(DELETION, { drop: true });
  const restoreConnection = marketplace.injectFault('GET /user', { drop: true });
  expect(await deleteAccount()).toEqual([expect.stringMatching(/connection/)]);
  restoreConnection();
  expect(await deleteAccount()).toBe('gone');
});

it('keeps the session if the request did not reach the server', async () => {
  marketplace.mockResponse(DELETION, {});
  marketplace.injectFault(DELETION, { drop: true });
  expect(await deleteAccount()).toEqual([expect.stringMatching(/connection/)]);
});

it('does not mistake an expired session for a deleted account', async () => {
  marketplace.mockResponse(DELETION, { status: 401, body: { errors: ['Sign in'] } });
  expect(await deleteAccount()).toEqual(['Sign in']);
});
