import { renderHook } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { useShouldAutomaticallyShowMembershipPaywall } from './useShouldAutomaticallyShowMembershipPaywall';

it.each<[string, boolean, Partial<BasketState>, boolean, boolean]>([
  ['a haircut', true, { universe: 'haircut' }, false, true],
  ['a member', false, { universe: 'haircut' }, true, true],
  ['a cleaning', false, { universe: 'cleaning' }, false, true],
  ['a change of a booking', false, { universe: 'haircut', mode: 'modifyPrestations' }, false, true],
  ['a haircut while the club is not on sale', false, { universe: 'haircut' }, false, false],
])('opens the paywall automatically for %s: %s', async (_, expected, basket, hasMembership, isSold) => {
  queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_subscription: isSold });
  const store = createStore();
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  const { result } = await renderHook(
    () => useShouldAutomaticallyShowMembershipPaywall({ hasMembership }),
    withProviders(store),
  );
  expect(result.current).toBe(expected);
});
