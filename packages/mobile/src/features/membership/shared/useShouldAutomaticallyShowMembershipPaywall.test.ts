import { renderHook } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { useShouldAutomaticallyShowMembershipPaywall } from './useShouldAutomaticallyShowMembershipPaywall';

const haircut = createUniverse('haircut', {
  woman: [
    { reference: 'cut', prices: 4000, member_prices: 3000 },
    { reference: 'color', prices: 6000 },
  ],
});
const book = (...prestations: string[]) => ({
  zone: 1,
  basketContent: [{ reference: 'woman', prestations }],
});

it.each<[string, boolean, Partial<BasketState>, boolean, boolean]>([
  ['a haircut', true, {}, false, true],
  ['a service without a member price', false, book('color'), false, true],
  ['services of which only one has a member price', true, book('cut', 'color'), false, true],
  ['a member', false, {}, true, true],
  ['a cleaning', false, { universe: 'cleaning' }, false, true],
  ['a change of a booking', false, { mode: 'modifyPrestations' }, false, true],
  ['a haircut while the club is not on sale', false, {}, false, false],
])('opens the paywall automatically for %s: %s', async (_, expected, basket, hasMembership, isSold) => {
  queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_subscription: isSold });
  const store = createStore();
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [haircut] });
  store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: { routes: {} } });
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  const { result } = await renderHook(
    () => useShouldAutomaticallyShowMembershipPaywall({ hasMembership }),
    withProviders(store),
  );
  expect(result.current).toBe(expected);
});
