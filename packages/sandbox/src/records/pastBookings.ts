/*
 * Turns a short table of sessions into finished bookings, each a potential with its order. Every
 * row gets a date from its age and position, then details, a price and an order, and the final
 * stages are set by hand. Nothing is published here: the caller gets the two lists.
 */
import type { PostalAddress } from '@tolvik/common/address';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { createOrder } from '../bookings/acceptPotential.ts';
import { createPotential } from '../bookings/createPotential.ts';
import { pricedOn } from '../bookings/price.ts';
import { addTime } from '../clock.ts';
import { demoBooking } from './demoBooking.ts';

const PARENTS_HOME: PostalAddress = {
  address: '8 Rue de la Paroisse, 78000 Versailles, France',
  street_number: '8',
  street_name: 'Rue de la Paroisse',
  city: 'Versailles',
  zip_code: '78000',
  lat: 48.8066,
  lng: 2.1335,
  // Without these, the booking would get the notes about the customer's own home.
  address_details: undefined,
  has_pets: undefined,
};

/**
 * The pro is given without the pro_ prefix of the public_id. Without an address, the session is at
 * the customer's home.
 */
type PastSession = [monthsAgo: number, pro: string, universe: UniverseReference, address?: PostalAddress];

/** Newest first. */
const SESSIONS: Record<string, PastSession[]> = {
  cus_camille: [
    [1, 'fatou', 'cleaning'],
    [1, 'amelie', 'haircut'],
    [2, 'fatou', 'cleaning'],
    [2, 'yasmine', 'childcare'],
    [3, 'yasmine', 'childcare'],
    [3, 'mei', 'massage', PARENTS_HOME],
    [4, 'sofia', 'cleaning'],
    [6, 'claire', 'haircut'],
    [8, 'karim', 'haircut'],
    [13, 'ines', 'beauty'],
    [14, 'fatou', 'cleaning'],
    [15, 'yasmine', 'childcare'],
  ],
  cus_oliver: [
    [1, 'grace', 'cleaning'],
    [2, 'daniel', 'haircut'],
    [5, 'emily', 'massage'],
  ],
};

const USUAL_SERVICES: Record<UniverseReference, string[]> = {
  cleaning: ['spot_house_cleaning', 'ironing'],
  childcare: ['babysitting_day'],
  massage: ['relaxing_massage_60'],
  haircut: ['woman_cut', 'woman_shampoo'],
  beauty: ['manicure', 'nail_polish'],
  sports_coaching: [],
};

const HOURS = ['09', '14', '10', '17'];

/** A later session in the list is earlier in the month, at another hour. */
const timeMonthsAgo = (months: number, index: number) => {
  // The day is set before the month: on the 31st, changing the month first could overflow into the
  // following one. With at most 12 rows, the days run from 22 down to 11, which every month has.
  // On 15 March 2025, 3 months and index 4 give 18 December 2024 at 09:00.
  const day = new Date();
  day.setUTCDate(22 - index);
  day.setUTCMonth(day.getUTCMonth() - months);
  return `${day.toISOString().slice(0, 10)} ${HOURS[index % HOURS.length]}:00:00`;
};

const bookPastSession = (
  customer: string,
  [monthsAgo, pro, universe, address]: PastSession,
  index: number,
) => {
  const appointment = timeMonthsAgo(monthsAgo, index);
  const created_at = addTime(appointment, { days: -4 });
  const prestations = [USUAL_SERVICES[universe]];
  const booking = demoBooking(customer, { universe, prestations, appointment, ...address });
  // Priced as of the request, four days before the appointment. The potential's created_at is then
  // replaced before createOrder receives the record.
  const potential = createPotential(customer, pricedOn(booking, created_at));
  Object.assign(potential, { stage: 'Accepted', created_at });
  const order = createOrder(potential, `pro_${pro}`, potential.details);
  return { potential, order: Object.assign(order, { stage: 'Done', isReviewed: true }) };
};

/** The demo customers' finished bookings. */
export const pastBookings = () => {
  // The index restarts for each customer and decides the date, so moving a row changes its day and
  // hour.
  const bookings = Object.entries(SESSIONS).flatMap(([customer, sessions]) =>
    sessions.map((session, index) => bookPastSession(customer, session, index)),
  );
  return {
    potentials: bookings.map(({ potential }) => potential),
    orders: bookings.map(({ order }) => order),
  };
};
