/*
 * Checks in a real store which address changes clear the basket, with one zone for area code 75
 * and another for 93.
 */
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { createStore } from '@/data/store/store';
import { chooseAddress } from './chooseAddress';

it('resets the basket only when the price zone changes', () => {
  const store = createStore();
  const zones = [
    { number: 1, area_codes: ['75'] },
    { number: 2, area_codes: ['93'] },
  ];
  store.dispatch({
    type: 'UNIVERSES_FETCH_SUCCESS',
    payload: [{ ...createUniverse('cleaning', {}), zones }],
  });
  store.dispatch(actions.basket.reset('cleaning'));
  // Reads the basket before setting the duration to 120, so the next call shows whether that 120
  // survived.
  const durationAfter = (zip_code: string) => {
    store.dispatch(chooseAddress({ zip_code }));
    const { duration, universe, address, zone } = store.getState().basket;
    store.dispatch(actions.basket.setBasketAttributeValue('duration', 120));
    return [duration, universe, address.zip_code, zone];
  };

  expect(durationAfter('75009')).toEqual([null, 'cleaning', '75009', 1]);
  // Both zip codes start with 75, so the zone stays 1 and the duration is kept.
  expect(durationAfter('75011')).toEqual([120, 'cleaning', '75011', 1]);
  expect(durationAfter('93100')).toEqual([null, 'cleaning', '93100', 2]);
});
