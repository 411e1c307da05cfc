import type { BasketState } from '@tolvik/common/basket/basketState';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { createStore } from '@/data/store/store';
import { startBooking } from './startBooking';

const CHANGE = { mode: 'modifyPrestations' } as const;
const basketContent = [{ reference: 'woman', prestations: ['woman_cut'] }];

const createStoreWith = (basket: Partial<BasketState>) => {
  const store = createStore();
  const universes = [createUniverse('haircut', {}), createUniverse('massage', {})];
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

it.each<[string, string, 'kept' | 'emptied', UniverseReference, Partial<BasketState>]>([
  ['the universe of the current basket', 'started', 'kept', 'haircut', {}],
  ['another universe', 'started', 'emptied', 'massage', {}],
  ['the universe of a booking that was being changed', 'started', 'emptied', 'haircut', CHANGE],
  ['a closed universe', 'closed', 'kept', 'beauty', {}],
  ['a universe that is not in the catalogue', 'unknown', 'kept', 'cleaning', {}],
])('a press on %s: %s, and the basket is %s', (_, outcome, content, pressed, basket) => {
  const store = createStoreWith(basket);
  const before = store.getState().basket;
  expect(store.dispatch(startBooking(pressed))).toBe(outcome);

  const after = store.getState().basket;
  if (content === 'kept') expect(after).toBe(before);
  else expect(after).toMatchObject({ universe: pressed, mode: 'creation', basketContent: [] });
});
