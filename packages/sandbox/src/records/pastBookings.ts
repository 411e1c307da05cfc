import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { addressOf } from '../address.ts';
import { createOrder } from '../bookings/acceptPotential.ts';
import { createPotential } from '../bookings/createPotential.ts';
import { pricedOn } from '../bookings/price.ts';
import type { Order, Potential } from '../bookings/records.ts';
import { addTime } from '../clock.ts';
import { demoBooking } from './demoBooking.ts';
import { pastVisits } from './visits.ts';

const USUAL_SERVICES: Record<UniverseReference, string[]> = {
  cleaning: ['spot_house_cleaning', 'ironing'],
  childcare: ['babysitting_day'],
  massage: ['relaxing_massage_60'],
  haircut: ['woman_cut', 'woman_shampoo'],
  beauty: ['manicure', 'nail_polish'],
  sports_coaching: [],
};

/** A finished booking for each past visit. */
export const pastBookings = () => {
  const potentials: Potential[] = [];
  const orders: Order[] = [];
  for (const { customer, pro, universe, appointment, address } of pastVisits()) {
    const created_at = addTime(appointment, { days: -4 });
    const overrides = {
      universe,
      prestations: [USUAL_SERVICES[universe]],
      appointment,
      ...addressOf(address),
    };
    const details = pricedOn(demoBooking(customer, overrides), created_at);
    const potential = createPotential(customer, details);
    Object.assign(potential, { stage: 'Accepted', created_at });
    potentials.push(potential);
    orders.push({ ...createOrder(potential, pro, details), stage: 'Done', isReviewed: true });
  }
  return { potentials, orders };
};
