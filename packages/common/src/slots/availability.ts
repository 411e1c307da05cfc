import { getDayNumber, MINUTES_IN_DAY, parseMinuteOfDay, toMinuteOfDay } from '../dates/clockMinutes';
import type { DateTime } from '../dates/localDateTime';
import { memoizeByObject } from '../memoizeByObject';
import type { ProAccount } from '../pros/types';
import { isAbsent } from './absences';
import { WELLNESS_APPOINTMENT_STEP } from './appointmentConstants';
import { type BusyPeriod, getUnavailabilitiesForDate, isTakingBookingsOn, type Period } from './proCalendar';
import { getWellnessSlotsBetween, roundUpToStep } from './slotGrid';

/** In minutes since midnight. */
type SlotInterval = { start: number; end: number };

/** Merges sorted start times into intervals: 9:00, 9:30 and 11:00 give 9:00 to 10:00 and 11:00 to 11:30. */
const getAppointmentIntervalsFromHourSlots = (slots: readonly number[], step = WELLNESS_APPOINTMENT_STEP) => {
  const intervals: SlotInterval[] = [];
  for (const slot of slots) {
    const current = intervals.at(-1);
    if (current && slot <= current.end) current.end = slot + step;
    else intervals.push({ start: slot, end: slot + step });
  }
  return intervals;
};

type Availability = {
  /** "HH:mm", ascending. */
  openSlots: readonly string[];
  date: DateTime;
  pro: ProAccount;
  /** In minutes. */
  basketDuration?: number | null;
};

const getMinutes = memoizeByObject((slots: readonly string[]) => slots.map(parseMinuteOfDay));

const isOnGrid = (slot: number) => slot % WELLNESS_APPOINTMENT_STEP === 0;
const getSlotEnd = (slot: number) => slot + WELLNESS_APPOINTMENT_STEP;

const isSlotWithin = (slot: number, { begin, end }: Period) => begin <= slot && getSlotEnd(slot) <= end;
const isSlotOverlapping = (slot: number, { begin, end }: Period) => begin < getSlotEnd(slot) && slot < end;

const getProOpenHoursSlots = ({ openSlots, date, pro }: Availability) => {
  const hours = (pro.opening_hours ?? [])
    .filter(({ weekday }) => weekday === date.day())
    .map(({ start, end }) => ({ begin: toMinuteOfDay(start), end: toMinuteOfDay(end) }));
  if (hours.length === 0 || isAbsent(pro, date)) return [];
  return getMinutes(openSlots).filter(
    (slot) => isOnGrid(slot) && hours.some((period) => isSlotWithin(slot, period)),
  );
};

/** The free slots with enough free time after them for the whole session. */
const getProAvailableSlotsMinusSessionDuration = (freeSlots: number[], basketDuration?: number | null) => {
  const session = roundUpToStep(basketDuration || WELLNESS_APPOINTMENT_STEP, WELLNESS_APPOINTMENT_STEP);
  return getAppointmentIntervalsFromHourSlots(freeSlots).flatMap(({ start, end }) =>
    getWellnessSlotsBetween({ min: start, max: end - session, includeMax: true }),
  );
};

/** The times at which the pro can start the session on `date`, in minutes since midnight. */
export const getProAvailableSlots = (availability: Availability) => {
  const { pro, date, basketDuration } = availability;
  const day = getDayNumber(date);
  if (!isTakingBookingsOn(pro, day)) return [];
  const workingSlots = getProOpenHoursSlots(availability);
  if (workingSlots.length === 0) return [];

  const busyPeriods = getUnavailabilitiesForDate(pro, day);
  const freeSlots = workingSlots.filter(
    (slot) => !busyPeriods.some((period) => isSlotOverlapping(slot, period)),
  );
  return getProAvailableSlotsMinusSessionDuration(freeSlots, basketDuration);
};

export const isProAvailable = (availability: Availability) => getProAvailableSlots(availability).length > 0;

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
