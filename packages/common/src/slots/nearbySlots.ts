import { getDayNumber, MINUTES_IN_DAY } from '../dates/clockMinutes';
import type { DateTime } from '../dates/localDateTime';
import type { ProAccount } from '../pros/types';
import { isSlotWithin } from './availability';
import { type BusyPeriod, getUnavailabilitiesForDate, type Period } from './proCalendar';

const isOnDay = (minute: number) => minute >= 0 && minute < MINUTES_IN_DAY;

/** The times just before and just after an appointment close to the customer. */
const getNearbyPeriods = ({ begin, end, near }: BusyPeriod): Period[] => {
  if (!near) return [];
  return [
    ...(isOnDay(near.begin) ? [{ begin: near.begin, end: begin }] : []),
    ...(isOnDay(near.end) ? [{ begin: end, end: near.end }] : []),
  ];
};

/** The available slots at which the pro is close to the customer. */
export const getProNearbySlots = (pro: ProAccount, date: DateTime, availableSlots: number[]) => {
  if (pro.near_user) return availableSlots;
  const periods = getUnavailabilitiesForDate(pro, getDayNumber(date)).flatMap(getNearbyPeriods);
  return availableSlots.filter((slot) => periods.some((period) => isSlotWithin(slot, period)));
};
