import { WELLNESS_APPOINTMENT_STEP } from './appointmentConstants';

/** In minutes since midnight. */
export type SlotInterval = { start: number; end: number };

/** Merges sorted start times into intervals: 9:00, 9:30 and 11:00 give 9:00 to 10:00 and 11:00 to 11:30. */
export const getAppointmentIntervalsFromHourSlots = (
  slots: readonly number[],
  step = WELLNESS_APPOINTMENT_STEP,
) => {
  const intervals: SlotInterval[] = [];
  for (const slot of slots) {
    const current = intervals.at(-1);
    if (current && slot <= current.end) current.end = slot + step;
    else intervals.push({ start: slot, end: slot + step });
  }
  return intervals;
};
