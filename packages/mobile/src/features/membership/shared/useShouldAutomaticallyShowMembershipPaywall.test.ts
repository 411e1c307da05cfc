import { renderHook } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/bookings/basketState';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { inApp } from '../../../../jest/inApp';
import { useShouldAutomaticallyShowMembershipPaywall } from './useShouldAutomaticallyShowMembershipPaywall';

it.each<[string, Partial<BasketState>, boolean, boolean, boolean]>([
  ['a haircut', {}, false, true, true],
  ['a member', {}, true, true, false],
  ['a cleaning', { universe: 'cleaning' }, false, true, false],
  ['a booking that is changed', { mode: 'modifyPrestations' }, false, true, false],
  ['where the club is not sold', {}, false, false, false],
])('speaks of the club by itself or not: %s', async (_, basket, hasMembership, isSold, expected) => {
  queryClient.setQueryData(FEATURES_QUERY_KEY, { membership_subscription: isSold });
  const store = createStore();
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: basket });
  const { result } = await renderHook(
    () => useShouldAutomaticallyShowMembershipPaywall({ hasMembership }),
    inApp(store),
  );
  expect(result.current).toBe(expected);
});
