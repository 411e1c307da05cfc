import { formatMinuteOfDay, getDayNumber, getMinuteOfDay, MINUTES_IN_DAY } from '../dates/clockMinutes';
import type { DateTime } from '../dates/localDateTime';
import { range } from '../range';
import { CHILDCARE_APPOINTMENT_STEP, WELLNESS_APPOINTMENT_STEP } from './appointmentConstants';

export const roundUpToStep = (value: number, step: number) => Math.ceil(value / step) * step;
const roundDownToStep = (value: number, step: number) => Math.floor(value / step) * step;

type Range = { min: number; max: number };

/** Without `includeMax`, a time is included only if a whole step fits between it and `max`. */
const getTimesBetween = ({ min, max, step, includeMax }: Range & { step: number; includeMax: boolean }) => {
  const first = roundUpToStep(min, step);
  const last = roundDownToStep(max, step);
  if (first > max) return [];
  if (!includeMax) return range(first, last, step);
  const times = range(first, last + step, step);
  return last === max ? times : [...times, max];
};

/** Start times every half hour, in minutes since midnight. */
export const getWellnessSlotsBetween = ({ min, max, includeMax = false }: Range & { includeMax?: boolean }) =>
  getTimesBetween({ min, max, step: WELLNESS_APPOINTMENT_STEP, includeMax });

/** The times ("HH:mm") offered for the start or the end of childcare. `max` is on the next day for night care. */
export const getChildcareSchedulesBetween = (min: DateTime, max: DateTime) => {
  const daysBetween = getDayNumber(max) - getDayNumber(min);
  return getTimesBetween({
    min: getMinuteOfDay(min),
    max: getMinuteOfDay(max) + daysBetween * MINUTES_IN_DAY,
    step: CHILDCARE_APPOINTMENT_STEP,
    includeMax: true,
  }).map(formatMinuteOfDay);
};
