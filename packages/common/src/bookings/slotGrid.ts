import { formatMinuteOfDay, getDayNumber, getMinuteOfDay, MINUTES_IN_DAY } from '../dates/clockMinutes';
import type { DateTime } from '../dates/localDateTime';
import { CHILDCARE_APPOINTMENT_STEP, WELLNESS_APPOINTMENT_STEP } from './appointmentConstants';

export const roundUpToStep = (value: number, step: number) => Math.ceil(value / step) * step;

type Range = { min: number; max: number };

/** Without `includeMax`, only the times from which a whole step fits before the end. */
const getTimesBetween = ({ min, max, step, includeMax }: Range & { step: number; includeMax: boolean }) => {
  const first = roundUpToStep(min, step);
  if (first > max) return [];
  const wholeSteps = Math.floor((max - first) / step);
  const times = Array.from(
    { length: includeMax ? wholeSteps + 1 : wholeSteps },
    (_, index) => first + index * step,
  );
  const isMaxOnGrid = max % step === 0;
  return includeMax && !isMaxOnGrid ? [...times, max] : times;
};

/** Start times every half hour, in minutes of the day. */
export const getWellnessSlotsBetween = ({
  min,
  max,
  options = { includeMax: false },
}: Range & { options?: { includeMax: boolean } }) =>
  getTimesBetween({ min, max, step: WELLNESS_APPOINTMENT_STEP, ...options });

/** The "HH:mm" to choose from when the care begins or ends. The night's care ends on the next day. */
export const getChildcareSchedulesBetween = (min: DateTime, max: DateTime) => {
  const daysBetween = getDayNumber(max) - getDayNumber(min);
  return getTimesBetween({
    min: getMinuteOfDay(min),
    max: getMinuteOfDay(max) + daysBetween * MINUTES_IN_DAY,
    step: CHILDCARE_APPOINTMENT_STEP,
    includeMax: true,
  }).map(formatMinuteOfDay);
};
