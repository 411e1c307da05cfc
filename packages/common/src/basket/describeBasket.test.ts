/*
 * Checks that a booking returned by the server gives the same basket description when it merely
 * lists things differently, and another description when its content differs. Both tests compare a
 * changed booking with the unchanged fixture.
 */
import { haircutPotential } from '../bookings/booking.fixture';
import type { PotentialRecord } from '../bookings/types';
import { createUniverse } from '../pricing/universe.fixture';
import { createBasketFromBooking } from './basketFromBooking';
import { describeBasket } from './describeBasket';
import { INITIAL_BASKET } from './initialBasket';

const references = ['woman_color', 'woman_shampoo', 'woman_cut'];
const haircut = createUniverse('haircut', {
  woman: references.map((reference) => ({ reference, prices: 3000 })),
});

/**
 * `has_pets` is set to false before the changed fields, so the row with null really compares null
 * with false.
 */
const describeBooking = (fields: Partial<PotentialRecord> = {}) =>
  describeBasket({
    ...INITIAL_BASKET,
    ...createBasketFromBooking({ ...haircutPotential, has_pets: false, ...fields }, haircut),
  });

it.each<Partial<PotentialRecord>>([
  { prestations: [['woman_cut'], ['woman_shampoo', 'woman_color']] },
  { other_disponibilities: ['2026-07-08 18:30:00', '2026-07-08 11:00:00'] },
  { has_pets: null },
])('finds no difference if the server sends %j', (fields) => {
  expect(describeBooking(fields)).toBe(describeBooking());
});

// The first two rows keep the three services but divide them differently among people. The last
// one turns an alternative time into the main appointment.
it.each<Partial<PotentialRecord>>([
  { prestations: [['woman_color'], ['woman_cut', 'woman_shampoo']] },
  { prestations: [references] },
  { promotion: null },
  { gift_code: 'GIFT50' },
  {
    appointment: '2026-07-08 11:00:00',
    other_disponibilities: ['2026-07-07 10:30:00', '2026-07-08 18:30:00'],
  },
])('finds a difference if the server sends %j', (fields) => {
  expect(describeBooking(fields)).not.toBe(describeBooking());
});
