import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { config } from '@/data/endpoints/config';
import { universes } from '@/data/endpoints/universes';
import { createStore } from '@/data/store/store';
import { fetch as fetchConfig } from '../slices/config';
import { fetch as fetchUniverses } from '../slices/universes';
import { exporter } from './exporter';
import { isStateCacheExpired } from './isStateCacheExpired';
import { init, notifyError } from './notifyError';

setI18nConfig({ translations: mobile, locale: 'en' });

it.each([null, {}, { data: null }, 'closed'])(
  'treats the response %j for the catalogue as an error',
  async (response) => {
    const store = createStore();
    jest.spyOn(universes, 'get').mockResolvedValue(response as never);
    await store.dispatch(fetchUniverses());
    expect(store.getState().universes).toMatchObject({ isLoaded: false, all: [] });
    expect(store.getState().universes.errors).toHaveLength(1);
  },
);

it.each([null, {}])('keeps the configuration when a refetch returns %j', async (response) => {
  const store = createStore();
  const current = { routes: {}, cloudimage_token: 'token' };
  const get = jest.spyOn(config, 'get').mockResolvedValue({ data: current } as never);
  await store.dispatch(fetchConfig());
  get.mockResolvedValue(response as never);
  await store.dispatch(fetchConfig());
  expect(store.getState().config).toMatchObject({ isLoaded: false, current });
});

it('returns the same state after an unknown action', () => {
  const state = { count: 1 };
  const reducer = exporter(state, {});
  expect(reducer(state, { type: 'UNKNOWN' })).toBe(state);
});

it.each([
  [3600, false],
  [3601, true],
])('a response of %i seconds ago is stale: %s', (seconds, isStale) => {
  expect(isStateCacheExpired({ fetchedAt: localDateTime().subtract(seconds, 'second') })).toBe(isStale);
});

it('does not report frequent errors that the app did not cause', () => {
  const notify = jest.fn();
  init({ notify });
  notifyError(new Error('Unknown error happened'));
  notifyError(new Error('Unknown error happened here'));
  expect(notify).toHaveBeenCalledTimes(1);
});
