import { getMax } from '../dates/compare';
import type { DateTime } from '../dates/localDateTime';

/** The hours in which occasional childcare can take place. Night care ends on the next day. */
export const getDefaultSpotTimeRange = (isNightCare: boolean) =>
  isNightCare ? { start: '18:30', end: '01:00' } : { start: '07:00', end: '23:59' };

export const getDefaultRecurrentTimeRange = () => ({ start: '07:00', end: '23:00' });

const SUNDAY = 0;
const WEDNESDAY = 3;
const SATURDAY = 6;
const DAYS_WITHOUT_SCHOOL = [SUNDAY, WEDNESDAY, SATURDAY];

/** Until the parents are back: from the end of school, or from lunch on days without school. */
export const getDefaultRecurrentSchedule = (weekday: number) => ({
  starts_at: DAYS_WITHOUT_SCHOOL.includes(weekday) ? '11:30' : '16:30',
  ends_at: '19:00',
});

/** The earliest start on a day: on the first day that can be booked, it may be later than `rangeStart`. */
export const getMinStartTime = (rangeStart: DateTime, minimumAppointment?: DateTime | null) =>
  minimumAppointment?.isSame(rangeStart, 'day') ? getMax(minimumAppointment, rangeStart) : rangeStart;
