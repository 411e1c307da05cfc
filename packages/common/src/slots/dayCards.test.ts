import { localDateTime } from '../dates/localDateTime';
import { setDateLocale } from '../dates/setDateLocale';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { getDefaultAppointmentMaxDate } from './bookableDates';
import { getAppointmentsCount, getDaysOfWeek, getDayTitle } from './dayCards';
import { getNextAvailabilityFromDate } from './dayLabels';

const minimum = localDateTime('2026-12-21T18:00:00');
const days = getDaysOfWeek(minimum);
const at = (date: string) => localDateTime(date);

beforeAll(() => {
  jest.useFakeTimers({ now: minimum.toDate() });
  setI18nConfig({ translations: mobile, locale: 'fr' });
  setDateLocale();
});
afterAll(() => jest.useRealTimers());

const getTitles = (primary: string | null) =>
  days.map((day) => getDayTitle(day, primary ? at(primary) : null, minimum).join(', '));

it('has a title for each of seven days, then for later dates', () => {
  expect(getTitles(null)).toEqual([
    "Aujourd'hui, lun. 21 déc.",
    'Demain, mar. 22 déc.',
    'Mercredi, mer. 23 déc.',
    'Jeudi, jeu. 24 déc.',
    'Vendredi, ven. 25 déc.',
    'Samedi, sam. 26 déc.',
    'Dimanche, dim. 27 déc.',
    'Autre date, Voir le calendrier',
  ]);
  expect(getTitles('2027-01-04T08:00:00').at(-1)).toBe('Lundi, lun. 04 janv.');
});

it('counts all later appointments on the last card', () => {
  const appointment = {
    primary: at('2026-12-28T08:00:00'),
    secondary: [at('2026-12-22T23:30:00'), at('2027-01-04T08:00:00'), at('2026-12-22T00:00:00')],
  };
  const counts = days.map((day) => getAppointmentsCount(day, appointment, minimum));
  expect(counts).toEqual([0, 2, 0, 0, 0, 0, 0, 2]);
});

it.each([
  [null, 'Disponible après le **4 janv.**'],
  ['2026-12-15', "Disponible dès **aujourd'hui**"],
  ['2026-12-21', "Disponible dès **aujourd'hui**"],
  ['2026-12-27', 'Disponible dès **dimanche**'],
  ['2026-12-28', 'Disponible dès **lun. 28 déc.**'],
])('for the next available day %s, shows "%s"', (nextAvailableDay, text) => {
  expect(getNextAvailabilityFromDate(nextAvailableDay)).toBe(text);
});

it('allows bookings up to six months ahead', () => {
  expect(getDefaultAppointmentMaxDate(at('2026-08-31T12:00:00')).toISOString()).toBe(
    '2027-02-28T00:00:00.000+01:00',
  );
});
