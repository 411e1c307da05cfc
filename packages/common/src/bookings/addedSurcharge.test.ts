/*
 * Checks the text about the surcharge that a booking would gain by moving to another time. The
 * cases vary the service, membership, country and minimum price, and an empty text means that
 * nothing is added.
 */
import { type Country, setCurrentCountry } from '../country';
import { createUniverse } from '../pricing/universe.fixture';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { getAddedSurcharge } from './addedSurcharge';
import { haircutPotential } from './booking.fixture';
import type { Booking } from './types';

const HOLIDAY = '2026-07-14 10:00:00';
const MORNING = '2026-07-07 10:00:00';
const EVENING = '2026-07-07 20:30:00';
const SUNDAY = '2026-07-12 10:00:00';

const price = (reference: string, prices: number, member_prices = prices) => ({
  reference,
  prices,
  member_prices,
});
/**
 * The minimum prices absorb part of a surcharge. The short massage costs 42, is raised to 50, and
 * would cost 52 in the evening, so 2 are added. For a member it goes from 40 to 46.50, which adds
 * 6.50. The very short one reaches just 40 with the surcharge, still below 50, so nothing is
 * added.
 */
const universe = createUniverse(
  'massage',
  { massage: [price('long', 6000), price('short', 4200, 3900), price('very_short', 3000)] },
  { minimum_price: 5000, membership_minimum_price: 4000 },
);

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));
// The country is shared state, so a British case would otherwise affect the tests after it.
afterEach(() => setCurrentCountry('FR'));

// Hourly services show the surcharge per hour. In the last row, the booked time is already in the
// evening, so moving to another evening adds nothing.
it.each<[string, Partial<Booking>, string, string, Country?]>([
  ['a massage', {}, EVENING, 'After 8pm surcharge (+€10.00)'],
  ['a massage', {}, HOLIDAY, 'Bank holiday surcharge (+€10.00)'],
  ['a British massage', {}, HOLIDAY, 'Bank holiday surcharge (+£10.00)', 'GB'],
  ['a British massage', {}, SUNDAY, '', 'GB'],
  ['a massage of a member', { has_membership: true }, EVENING, 'After 8pm surcharge (+€7.50)'],
  ['a massage at the minimum price', { prestations: [['short']] }, EVENING, 'After 8pm surcharge (+€2.00)'],
  [
    'a massage of a member at the minimum price',
    { prestations: [['short']], has_membership: true },
    EVENING,
    'After 8pm surcharge (+€6.50)',
  ],
  ['a massage far below the minimum price', { prestations: [['very_short']] }, EVENING, ''],
  ['a cleaning', { universe: 'cleaning' }, HOLIDAY, 'Bank holiday surcharge (+€5.00/h)'],
  ['childcare', { universe: 'childcare' }, HOLIDAY, 'Bank holiday surcharge (+€5.00/h)'],
  ['childcare', { universe: 'childcare' }, EVENING, ''],
  ['regular childcare', { universe: 'childcare', prestations: [['recurring_childcare']] }, HOLIDAY, ''],
  ['a massage', {}, '2026-07-08 10:00:00', ''],
  ['a massage in the evening', { appointment: '2026-07-08 21:00:00' }, EVENING, ''],
])('for %s (%j), the surcharge at %s is "%s"', (_, fields, time, surcharge, country = 'FR') => {
  setCurrentCountry(country);
  // The default time is a weekday morning without a surcharge. `fields` comes last so that a case
  // can replace any of these values.
  const booking = {
    ...haircutPotential,
    universe: 'massage',
    prestations: [['long']],
    appointment: MORNING,
    ...fields,
  } as Booking;
  expect(getAddedSurcharge(booking, time, universe, {})).toBe(surcharge);
});
