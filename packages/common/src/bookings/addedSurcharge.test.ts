import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { getAddedSurcharge, type PricedBooking } from './addedSurcharge';

const HOLIDAY = '2026-07-14';
const MORNING = '2026-07-07 10:00:00';
const EVENING = '2026-07-07 20:30:00';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it.each<[string, Partial<PricedBooking> & Pick<PricedBooking, 'universe'>, string, string]>([
  ['a massage', { universe: 'massage' }, EVENING, 'After 8pm surcharge (+€10.00)'],
  [
    'a massage of a member',
    { universe: 'massage', has_membership: true },
    EVENING,
    'After 8pm surcharge (+€7.50)',
  ],
  ['a cleaning', { universe: 'cleaning' }, `${HOLIDAY} 10:00:00`, 'Bank holiday surcharge (+€5.00/h)'],
  ['childcare', { universe: 'childcare' }, `${HOLIDAY} 10:00:00`, 'Bank holiday surcharge (+€5.00/h)'],
  ['childcare', { universe: 'childcare' }, EVENING, ''],
  ['a massage', { universe: 'massage' }, '2026-07-08 10:00:00', ''],
  ['a massage in the evening', { universe: 'massage', appointment: '2026-07-08 21:00:00' }, EVENING, ''],
])('for %s (%j), the surcharge at %s is "%s"', (_, booking, time, surcharge) => {
  expect(getAddedSurcharge({ appointment: MORNING, ...booking }, time, [HOLIDAY])).toBe(surcharge);
});
