/*
 * Checks when the hook compares the basket with a previous booking, using a real store and a fixed
 * universe. The current prices are passed as an argument, so the store only has to supply the
 * mode, the booking, the zone and the config.
 */
import { renderHook } from '@testing-library/react-native';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { useGetWellnessPropsForModification } from './useGetWellnessPropsForModification';

const { initializePrestationsModification, initializeAppointmentModification, reset } = actions.basket;

const universe = createUniverse('haircut', {
  woman: [
    { reference: 'woman_color', prices: 5500 },
    { reference: 'woman_shampoo', prices: 800 },
    { reference: 'woman_cut', prices: 4900 },
  ],
});
/**
 * The total equals the three services of the universe: 5500 + 800 + 4900 = 11200. The hook returns
 * this figure as it stands and doesn't add it up from the services.
 */
const booking = { ...haircutPotential, total_price: 11200 };
const prices = computeWellnessPrices({
  universe,
  zone: 1,
  basketContent: [{ reference: 'woman', prestations: ['woman_color'] }],
});

/**
 * Each call creates its own store, so the mode and booking set by one case can't leak into the
 * next.
 */
const compareAfter = async (action: Parameters<ReturnType<typeof createStore>['dispatch']>[0]) => {
  const store = createStore();
  store.dispatch(action);
  const { result } = await renderHook(
    () => useGetWellnessPropsForModification(universe, prices),
    withProviders(store),
  );
  return result.current;
};

it('returns the previous services and price while the customer changes them', async () => {
  const { basketContentWithPrices, previousTotalPrice } = await compareAfter(
    initializePrestationsModification(booking, universe),
  );
  // The pairs below hold the services wanted now, then those of the booking. The first category
  // has lost `woman_cut`, and the second keeps `woman_color` but has lost `woman_shampoo`.
  expect(previousTotalPrice).toBe(11200);
  expect(
    basketContentWithPrices.map(({ prestations, prestationsPricesBeforeModification }) => [
      prestations,
      Object.keys(prestationsPricesBeforeModification ?? {}),
    ]),
  ).toEqual([
    [[], ['woman_cut']],
    [['woman_color'], ['woman_color', 'woman_shampoo']],
  ]);
});

// Changing an appointment also starts from a booking, but not in `modifyPrestations` mode, so the
// current list must come back without any comparison.
it.each([
  ['a new booking', reset()],
  ['the change of an appointment', initializeAppointmentModification(booking, universe)],
])('returns no previous services for %s', async (_, action) => {
  const { basketContentWithPrices } = prices;
  expect(await compareAfter(action)).toEqual({ basketContentWithPrices, previousTotalPrice: undefined });
});
