import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOption, haircutPotential, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { formateDateForAPI } from '@tolvik/common/dates/formatDate';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { createStore } from '@/data/store/store';
import { getCurrentConfig } from '../../config';
import { getPreviousBookingAppointment, getPreviousBookingOrNull } from './bookings';
import { getAllPrestationsInBasket, getPrestationDuration } from './prestations';
import { getBasketPrices } from './prices';
import { getCurrentUniverse, getMinimumAppointment } from './universe';

const createCatalogue = (price: number, duration: number) =>
  createUniverse('haircut', { woman: [{ reference: 'woman_cut', prices: price, duration }] });

const currentCatalogue = createCatalogue(5000, 60);
const pastCatalogue = createCatalogue(4000, 45);
const config = { routes: {}, prestations_combo_prices: [], prestations_member_combo_prices: [] };

let store: ReturnType<typeof createStore>;

beforeEach(() => {
  store = createStore();
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [currentCatalogue] });
  store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: config });
});

const fill = (payload: Partial<BasketState>) => store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
const getPrices = () => getBasketPrices(store.getState(), getCurrentConfig(store.getState()));

const basketContent = [{ reference: 'woman', prestations: ['woman_cut'] }];

it('calculates the price of a modification with the catalogue of the day of the booking', () => {
  store.dispatch(
    actions.basket.initializePrestationsModification(
      { ...haircutPotential, prestations: [['woman_cut']] },
      pastCatalogue,
    ),
  );
  fill({ promotion: { ...store.getState().basket.promotion, amount: 0 } });
  expect(getPrices().totalPrice).toBe(4000);
  expect(getPrestationDuration(store.getState())).toBe(45);
  expect(getPreviousBookingOrNull(store.getState())?.public_id).toBe('potential_haircut');

  store.dispatch(actions.basket.reset());
  expect(getCurrentUniverse(store.getState())).toBe(currentCatalogue);
  expect(getPreviousBookingOrNull(store.getState())).toBeNull();
  expect(getPreviousBookingAppointment(store.getState())).toBeNull();
});

it('does not recalculate the price when an unrelated field changes', () => {
  fill({ basketContent, zone: 1 });
  const prices = getPrices();
  expect(prices.totalPrice).toBe(5000);
  fill({ comments: 'Ring twice' });
  expect(getPrices()).toBe(prices);
  fill({ basketContent: [...basketContent, ...basketContent] });
  expect(getPrices().totalPrice).toBe(10000);
});

it('uses the combo prices of members, and adds the surcharge to reach the minimum price', () => {
  const prestation = { reference: 'woman_cut', prices: 5000, member_prices: 4500 };
  const minimums = { minimum_price: 8000, membership_minimum_price: 7000 };
  const universe = createUniverse('haircut', { woman: [prestation] }, minimums);
  const reduceBy = (amount: number) => [
    { prestations: ['woman_cut'], combo_with: ['woman_cut'], price_adjustment: -amount },
  ];
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [universe] });
  store.dispatch({
    type: 'CONFIG_FETCH_SUCCESS',
    payload: {
      ...config,
      prestations_combo_prices: reduceBy(500),
      prestations_member_combo_prices: reduceBy(1000),
    },
  });
  fill({ basketContent, zone: 1 });
  expect(getPrices()).toMatchObject({ totalPrice: 4500, membership: { totalPrice: 3500 } });
  fill({ minPriceSurchargeAccepted: true });
  expect(getPrices()).toMatchObject({ totalPrice: 8000, membership: { totalPrice: 7000 } });
});

it.each([
  ['creation', 5000],
  ['modifyAppointment', 4000],
] as const)(
  'with a promo code that is no longer valid, the price in the mode "%s" is %d',
  (mode, totalPrice) => {
    const promotion = { ...store.getState().basket.promotion, code: 'SUMMER', amount: 1000 };
    fill({ basketContent, zone: 1, promotion, mode });
    expect(getPrices().totalPrice).toBe(totalPrice);
  },
);

it.each<[string, Partial<BasketState>, string]>([
  ['without an address', { basketContent }, 'wellness'],
  ['in a universe that is no longer available', { universe: 'cleaning', zone: 1 }, 'cleaning'],
])('returns a price of zero %s', (_, basket, kind) => {
  fill(basket);
  expect(getPrices()).toMatchObject({ kind, totalPrice: 0 });
});

it('prefers the earliest appointment of the time slots to that of the catalogue', () => {
  const getEarliest = () => formateDateForAPI(getMinimumAppointment(store.getState()));
  expect(getEarliest()).toBe('2026-07-01 08:00:00');
  const { closedTimeSlots } = store.getState().basket;
  fill({ closedTimeSlots: { ...closedTimeSlots, minAppointment: localDateTime('2026-07-03T10:00:00') } });
  expect(getEarliest()).toBe('2026-07-03 10:00:00');
});

it('lists a cleaning with its options, without the services of another universe', () => {
  fill({ basketContent, cleaningPrestation: regularCleaning });
  expect(getAllPrestationsInBasket(store.getState())).toEqual(['recurring_house_cleaning']);
  fill({ cleaningPrestationOptions: [cleaningOption('ironing')] });
  expect(getAllPrestationsInBasket(store.getState())).toEqual(['recurring_house_cleaning', 'ironing']);
});
