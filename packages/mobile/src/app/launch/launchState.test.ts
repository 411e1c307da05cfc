import { actions } from '@/data/store/actions';
import { CAMILLE } from '../../../jest/openMarketplace';
import { closePhone, getUsers, marketplace, openPhone, store, until } from '../../../jest/phone';
import { hasLaunchFailed, isLaunchComplete } from './launchState';

beforeEach(openPhone);
afterEach(closePhone);

/** What the launch asks for at once, and again when it is tried again. */
const launch = () => {
  store.dispatch(actions.users.setInitial());
  store.dispatch(actions.universes.fetch());
  store.dispatch(actions.config.fetch());
};

it('does not take a customer for a stranger when a launch without a network is tried again', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const disturbances = ['GET /user', 'GET /universes', 'GET /config'].map((route) =>
    marketplace.injectFault(route, { drop: true }),
  );
  launch();
  await until(() => hasLaunchFailed(store.getState()) && !getUsers().isSignedIn);

  for (const end of disturbances) end();
  const answer = marketplace.holdResponse('GET /user');
  launch();
  await until(() => store.getState().universes.isLoaded && store.getState().config.isLoaded);
  expect(isLaunchComplete(store.getState())).toBe(false);
  answer();
  await until(() => isLaunchComplete(store.getState()));
  expect(getUsers().isSignedIn).toBe(true);
});

const beSilent = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
const stopHalfWay = async () => ({ status: 200, text: () => new Promise(() => {}) }) as Response;

it.each([
  ['nobody answers', beSilent],
  ['the answers stop half-way', stopHalfWay],
])('can be tried again when %s', async (_, answer) => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((_url, options) => answer(options?.signal));
  jest.useFakeTimers();
  launch();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(getUsers().isReady).toBe(true);
  expect(hasLaunchFailed(store.getState())).toBe(true);
  fetch.mockRestore();
});
