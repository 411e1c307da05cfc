import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { endSessionOnServer } from '@/data/session/phoneRegistration';
import { FETCH_TIME_SLOTS } from '@/data/store/slices/basket/actionTypes';
import { FETCH } from '@/data/store/slices/universes';
import { SET_INITIAL_SUCCESS, SIGNOUT } from '@/data/store/slices/users/actionTypes';
import { createStore } from '@/data/store/store';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { RefetchOnReturn } from './RefetchOnReturn';

const ONE_MINUTE = 60_000;

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

/** Fetches the catalogue and the time slots `age` minutes ago. `changeState` simulates changes of the app state. */
const openApp = async (age: number, isCacheEnabled: boolean) => {
  const store = createStore();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - age * ONE_MINUTE);
  store.dispatch({ type: FETCH.SUCCESS, payload: [] });
  store.dispatch({ type: FETCH_TIME_SLOTS.SUCCESS, payload: { data: { closed_time_slots: [] } } });
  now.mockRestore();
  store.dispatch({ type: SET_INITIAL_SUCCESS, payload: { public_id: 'cus_1' } });
  queryClient.setQueryData(FEATURES_QUERY_KEY, { app_cache_universes_and_config: isCacheEnabled });

  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<RefetchOnReturn />, withProviders(store));
  const changeState = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  return { store, changeState: (...states: AppStateStatus[]) => act(() => states.forEach(changeState)) };
};

const listPaths = () => marketplace.requests.map(({ path }) => path);

it.each([
  [59, true, ['/user']],
  [61, true, ['/universes', '/config', '/customer/time_slots', '/user']],
  [59, false, ['/universes', '/config', '/user']],
])(
  'with a catalogue and time slots %i minutes old and the cache set to %s, a return to the app requests only %j',
  async (age, isCacheEnabled, paths) => {
    const { changeState } = await openApp(age, isCacheEnabled);
    await changeState('active', 'active', 'inactive', 'background', 'active');
    await waitFor(() => expect(listPaths().sort()).toEqual(paths.sort()));
  },
);

it('a return after a sign-out without a network ends the session on the server', async () => {
  const { changeState, store } = await openApp(0, true);
  store.dispatch({ type: SIGNOUT });
  const restore = marketplace.injectFault('PUT /user', { drop: true });
  await endSessionOnServer('token');
  restore();
  await changeState('background', 'active');
  await waitFor(() => expect(listPaths()).toContain('/session'));
});
