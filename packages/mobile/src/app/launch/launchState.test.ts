import { waitFor } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, getUsers, marketplace, openPhone, restartApp, store } from '@/testing/phone';
import { hasLaunchFailed, isLaunchComplete } from './launchState';

beforeEach(openPhone);
afterEach(closePhone);

/** Sends the requests of the launch. A retry sends them again. */
const launch = () => {
  store.dispatch(actions.users.setInitial());
  store.dispatch(actions.universes.fetch());
  store.dispatch(actions.config.fetch());
};

it('waits for the signed-in customer when a launch that failed offline is retried', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  const removeFaults = ['GET /user', 'GET /universes', 'GET /config'].map((route) =>
    marketplace.injectFault(route, { drop: true }),
  );
  await restartApp();
  launch();
  await waitFor(() => expect([hasLaunchFailed(store.getState()), getUsers().isReady]).toEqual([true, true]));

  for (const removeFault of removeFaults) removeFault();
  const release = marketplace.holdResponse('GET /user');
  launch();
  await waitFor(() =>
    expect(store.getState()).toMatchObject({ universes: { isLoaded: true }, config: { isLoaded: true } }),
  );
  expect(isLaunchComplete(store.getState())).toBe(false);
  release();
  await waitFor(() => expect(isLaunchComplete(store.getState())).toBe(true));
  expect(getUsers().isSignedIn).toBe(true);
});

const neverRespond = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
const stopMidResponse = async () => ({ status: 200, text: () => new Promise(() => {}) }) as Response;

it.each([
  ['the server never responds', neverRespond],
  ['the responses stop half-way', stopMidResponse],
])('the launch can be retried when %s', async (_, respond) => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((_url, options) => respond(options?.signal));
  jest.useFakeTimers();
  launch();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getUsers().isReady).toBe(true);
  expect(hasLaunchFailed(store.getState())).toBe(true);
  fetch.mockRestore();
});
