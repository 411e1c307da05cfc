import { createStore } from '@/data/store/store';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { trackRoute } from './useRouteTracker';

afterEach(resetStandIns);

const track = async (routeName: string, mode: 'creation' | 'modification') => {
  const state = createStore().getState();
  await trackRoute(routeName, { ...state, basket: { ...state.basket, universe: 'massage', mode } });
  const view = standIns.calls.find(({ service }) => service === 'analytics');
  const events = standIns.calls.filter(({ service }) => service === 'attribution').map(({ args }) => args[0]);
  return { properties: view?.args[1], events };
};

it('tracks each step of a new booking a second time with its universe', async () => {
  const { properties, events } = await track('Categories', 'creation');
  expect(properties).toMatchObject({ screen: 'Categories', universe: 'massage', mode: 'creation' });
  expect(events).toEqual(['af_screen_categories', 'af_screen_categories_massage']);
});

it.each([
  ['Categories', 'modification', 'massage'],
  ['Home', 'creation', undefined],
] as const)('tracks %s only once in the mode "%s"', async (routeName, mode, universe) => {
  const { properties, events } = await track(routeName, mode);
  expect(properties).toHaveProperty('screen', routeName);
  expect((properties as { universe?: string }).universe).toBe(universe);
  expect(events).toHaveLength(1);
});
