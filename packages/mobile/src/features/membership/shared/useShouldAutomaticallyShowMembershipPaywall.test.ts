import { renderHook } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { withProviders } from '../../../../jest/withProviders';
import { useShouldAutomaticallyShowMembershipPaywall } from './useShouldAutomaticallyShowMembershipPaywall';

it.each<[string, boolean, Partial<BasketState>, boolean, boolean]>([
  ['a haircut', true, {}, false, true],
  ['a member', false, {}, true, true],
  ['a cleaning', false, { universe: 'cleaning' }, false, true],
  ['a booking that is changed', false, { mode: 'modifyPrestations' }, false, true],
  ['where the club is not sold', false, {}, false, false],
])('speaks of the club by itself (%s): %s', async (_, expected, basket, hasMembership, isSold) => {
  queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_subscription: isSold });
  const store = createStore();
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  const { result } = await renderHook(
    () => useShouldAutomaticallyShowMembershipPaywall({ hasMembership }),
    withProviders(store),
  );
  expect(result.current).toBe(expected);
});
