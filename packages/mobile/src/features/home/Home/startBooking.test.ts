import type { BasketState } from '@tolvik/common/bookings/basketState';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { universeSelling } from '@tolvik/common/pricing/universe.fixture';
import { createStore } from '@/data/store/store';
import { startBooking } from './startBooking';

const basketContent = [{ reference: 'woman', prestations: ['woman_cut'] }];

const createStoreWith = (basket: Partial<BasketState>) => {
  const store = createStore();
  const universes = [universeSelling('haircut', {}), universeSelling('massage', {})];
  const potentials_creation = { disabled_universes: ['beauty'], title: 'Closed', message: 'See you soon' };
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: universes });
  store.dispatch({
    type: 'CONFIG_FETCH_SUCCESS',
    payload: { routes: {}, customer: { potentials_creation } },
  });
  store.dispatch({
    type: 'BASKET_SET_ATTRIBUTE',
    payload: { universe: 'haircut', basketContent, ...basket },
  });
  return store;
};

it.each<[string, UniverseReference, Partial<BasketState>, string, 'kept' | 'emptied']>([
  ['the request begun in this universe', 'haircut', {}, 'started', 'kept'],
  ['a request in another universe', 'massage', {}, 'started', 'emptied'],
  ['a booking that was being changed', 'haircut', { mode: 'modifyPrestations' }, 'started', 'emptied'],
  ['a universe that takes no bookings', 'beauty', {}, 'closed', 'kept'],
  ['a universe that the catalogue lacks', 'cleaning', {}, 'unknown', 'kept'],
])('%s', (_, pressed, basket, outcome, content) => {
  const store = createStoreWith(basket);
  const before = store.getState().basket;
  expect(store.dispatch(startBooking(pressed))).toBe(outcome);

  const after = store.getState().basket;
  if (content === 'kept') expect(after).toBe(before);
  else expect(after).toMatchObject({ universe: pressed, mode: 'creation', basketContent: [] });
});
