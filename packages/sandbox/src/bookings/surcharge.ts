import { dayOf, weekday } from '../clock.ts';
import { holidays } from '../records/holidays.ts';
import { isPaidByTheHour } from './paidByTheHour.ts';
import type { BookingDetails } from './records.ts';
import { isRecurringChildcare } from './stages.ts';

const HOURLY_SURCHARGE = 500;
const SESSION_SURCHARGE = 1000;
const MEMBER_SESSION_SURCHARGE = 750;

const isDayOff = (country: BookingDetails['country_code'], day: string) =>
  (country === 'FR' && weekday(day) === 0) || holidays(country, day).includes(day);

/** Childcare costs the same in the evening as during the day. */
const isEarlyOrLate = (universe: BookingDetails['universe'], time: string) =>
  universe !== 'childcare' && (time < '08:00' || time >= '20:00');

/** The surcharge for Sundays, holidays, early mornings and evenings. Regular childcare has none. */
export const surchargeOf = (details: BookingDetails) => {
  const { universe, country_code: country, appointment, duration, has_membership } = details;
  if (!appointment || isRecurringChildcare(details)) return 0;
  if (!isDayOff(country, dayOf(appointment)) && !isEarlyOrLate(universe, appointment.slice(11))) return 0;
  if (isPaidByTheHour(details)) return (HOURLY_SURCHARGE * (duration ?? 60)) / 60;
  return has_membership ? MEMBER_SESSION_SURCHARGE : SESSION_SURCHARGE;
};
