import { type Country, setCurrentCountry } from '../country';
import { localDateTime } from '../dates/localDateTime';
import { getAppointmentSurchargeReason, isAppointmentDailySurcharged } from './surcharges';

const TUESDAY_HOLIDAY = '2026-07-14';
const SUNDAY_HOLIDAY = '2026-07-12';
const holidays = [TUESDAY_HOLIDAY, SUNDAY_HOLIDAY];

afterEach(() => setCurrentCountry('FR'));

it.each<[Country, string, string | undefined]>([
  ['FR', '2026-07-01T07:59:59', 'before_8am'],
  ['FR', '2026-07-01T08:00:00', undefined],
  ['FR', '2026-07-01T19:59:59', undefined],
  ['FR', '2026-07-01T20:00:00', 'after_8pm'],
  ['FR', '2026-07-05T10:00:00', 'sunday'],
  ['FR', '2026-07-05T21:00:00', 'after_8pm'],
  ['FR', `${TUESDAY_HOLIDAY}T10:00:00`, 'holiday'],
  ['FR', `${TUESDAY_HOLIDAY}T07:00:00`, 'before_8am'],
  ['FR', `${SUNDAY_HOLIDAY}T10:00:00`, 'sunday'],
  ['GB', '2026-07-05T10:00:00', undefined],
  ['GB', `${SUNDAY_HOLIDAY}T10:00:00`, 'holiday'],
])('in %s, an appointment at %s has the surcharge "%s"', (country, appointment, reason) => {
  setCurrentCountry(country);
  expect(getAppointmentSurchargeReason(localDateTime(appointment), holidays)).toBe(reason);
});

it('has no surcharge without an appointment', () => {
  expect(getAppointmentSurchargeReason(null, holidays)).toBeUndefined();
  expect(isAppointmentDailySurcharged(null, holidays)).toBe(false);
});

it('has no holidays in a universe without a list of them', () => {
  expect(isAppointmentDailySurcharged(localDateTime(TUESDAY_HOLIDAY), null)).toBe(false);
});
