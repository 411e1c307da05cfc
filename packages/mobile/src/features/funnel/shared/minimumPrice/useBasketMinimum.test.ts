import { renderHook } from '@testing-library/react-native';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { useBasketMinimum } from './useBasketMinimum';

const massage = createUniverse(
  'massage',
  { woman: [{ reference: 'relaxing', prices: 5000, member_prices: 4000 }] },
  { minimum_price: 6000, membership_minimum_price: 3000 },
);

it.each([
  ['customers without membership', false, { currentPrice: 5000, minimumPrice: 6000 }],
  ['members', true, { currentPrice: 4000, minimumPrice: 3000 }],
])('returns the minimum price for %s', async (_, isMembershipRequested, expected) => {
  const store = createStore();
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [massage] });
  store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: { routes: {} } });
  const basketContent = [{ reference: 'woman', prestations: ['relaxing'] }];
  store.dispatch({
    type: 'BASKET_SET_ATTRIBUTE',
    payload: { universe: 'massage', zone: 1, basketContent, isMembershipRequested },
  });
  const { result } = await renderHook(useBasketMinimum, withProviders(store));
  expect(result.current).toMatchObject(expected);
});
