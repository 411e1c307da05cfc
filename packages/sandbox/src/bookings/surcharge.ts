import { dayOf, weekday } from '../clock.ts';
import { holidays } from '../records/holidays.ts';
import { isPaidByTheHour } from './paidByTheHour.ts';
import type { BookingDetails } from './records.ts';

const OF_AN_HOUR = 500;
const OF_A_SESSION = 1000;
const OF_A_MEMBERS_SESSION = 750;

const isDayOff = (country: BookingDetails['country_code'], day: string) =>
  (country === 'FR' && weekday(day) === 0) || holidays(country, day).includes(day);

/** Evenings with children cost no more than days. */
const isAtOddHours = (universe: BookingDetails['universe'], time: string) =>
  universe !== 'childcare' && (time < '08:00' || time >= '20:00');

/** What the day and the hour of an appointment add to its price. */
export const surchargeOf = (details: BookingDetails) => {
  const { universe, country_code: country, appointment, duration, has_membership } = details;
  if (!appointment) return 0;
  if (!isDayOff(country, dayOf(appointment)) && !isAtOddHours(universe, appointment.slice(11))) return 0;
  if (isPaidByTheHour(details)) return (OF_AN_HOUR * (duration ?? 60)) / 60;
  return has_membership ? OF_A_MEMBERS_SESSION : OF_A_SESSION;
};
