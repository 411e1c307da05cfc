import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { potentials } from '@/data/endpoints/potentials';
import { universes } from '@/data/endpoints/universes';
import { actions } from '@/data/store/actions';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { getCurrentConfig } from '../../config';
import { hasOrWantsMembership } from './membership';
import { getBasketPrices } from './prices';

beforeEach(openPhone);
afterEach(closePhone);

const openBasketOf = async (id: string) => {
  const booking = bookingMapper((await potentials.get(id)).data);
  const date = localDateTime(booking.created_at);
  const universe = await universes.getAtDate({ date, reference: booking.universe });
  await store.dispatch(actions.basket.initializeModification({ booking, universe }));
};

const getTotal = () => {
  const state = store.getState();
  const prices = getBasketPrices(state, getCurrentConfig(state));
  return getTotalPriceToPay({ prices, hasMembership: hasOrWantsMembership(state) });
};

it('calculates the same price as the server for every appointment', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  const appointments = marketplace.state.potentials.filter(
    ({ customer, details }) => customer === 'cus_camille' && details.appointment,
  );
  expect(appointments.length).toBeGreaterThan(10);
  for (const { public_id, details } of appointments) {
    await openBasketOf(public_id);
    expect({ ...details, total_price: getTotal() }).toEqual(details);
  }
});
