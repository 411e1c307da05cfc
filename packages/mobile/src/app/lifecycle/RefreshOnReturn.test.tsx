import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { FETCH } from '@/data/store/slices/universes';
import { SET_INITIAL_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { createStore } from '@/data/store/store';
import { type Marketplace, openMarketplace } from '../../../jest/openMarketplace';
import { withProviders } from '../../../jest/withProviders';
import { RefreshOnReturn } from './RefreshOnReturn';

const ONE_MINUTE = 60_000;

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

/** The app with a catalogue of some minutes ago. Gives what the phone calls when the app comes and goes. */
const openApp = async (catalogueAge: number, isCatalogueKept: boolean) => {
  const store = createStore();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - catalogueAge * ONE_MINUTE);
  store.dispatch({ type: FETCH.SUCCESS, payload: [] });
  now.mockRestore();
  store.dispatch({ type: SET_INITIAL_SUCCESS, payload: { public_id: 'cus_1' } });
  queryClient.setQueryData(FEATURES_QUERY_KEY, { app_cache_universes_and_config: isCatalogueKept });

  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<RefreshOnReturn />, withProviders(store));
  const changeState = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  return (...states: AppStateStatus[]) => act(() => states.forEach(changeState));
};

const listPaths = () => marketplace.requests.map(({ path }) => path);

it.each([
  [59, true, ['/user']],
  [61, true, ['/universes', '/config', '/user']],
  [59, false, ['/universes', '/config', '/user']],
])(
  'asks once, on the return: after %i minutes, with a catalogue to keep (%s), for %j',
  async (age, isKept, paths) => {
    const changeState = await openApp(age, isKept);
    await changeState('active', 'active', 'inactive', 'background', 'active');
    await waitFor(() => expect(listPaths().sort()).toEqual(paths.sort()));
  },
);
