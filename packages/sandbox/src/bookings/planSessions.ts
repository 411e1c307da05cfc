import type { Pause } from '@tolvik/common/bookings/types';
import { addDays, addTime, dayOf, today, weekday } from '../clock.ts';
import { priceAfterTaxCredit } from './paidByTheHour.ts';
import { pricedOn } from './price.ts';
import type { BookingDetails, Potential } from './records.ts';
import { isRecurringChildcare, isRecurringCleaning } from './stages.ts';

export const LONGEST_PAUSE_DAYS = 60;
const CHILDCARE_DAYS_AHEAD = 28;

/** Regular childcare starts with a free meeting of the nanny and the family. */
const planFreeMeeting = (details: BookingDetails): BookingDetails => ({
  ...details,
  free_meeting: true,
  appointment: `${addDays(today(details.country_code), 3)} 18:30:00`,
  duration: 30,
  total_price: 0,
  total_price_after_itc: 0,
});

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

const minutesBetween = (start: string, end: string) => {
  const [from = 0, until = 0] = [start, end].map((time) => {
    const [hours, minutes] = time.split(':').map(Number);
    return (hours ?? 0) * 60 + (minutes ?? 0);
  });
  return until - from;
};

/** The childcare sessions of the coming weeks, by the weekly schedule. They start after the free meeting. */
export const planChildcare = (details: BookingDetails): BookingDetails[] => {
  const { schedules = [], country_code } = details;
  const days = Array.from({ length: CHILDCARE_DAYS_AHEAD }, (_, index) =>
    addDays(today(country_code), index + 1),
  );
  const weekMinutes = schedules.reduce(
    (sum, { starts_at, ends_at }) => sum + minutesBetween(starts_at, ends_at),
    0,
  );
  return days.flatMap((day) =>
    schedules
      .filter((schedule) => schedule.weekday === WEEKDAYS[weekday(day)])
      .map(({ starts_at, ends_at }) => {
        const duration = minutesBetween(starts_at, ends_at);
        const total_price = Math.round((details.total_price * duration) / weekMinutes);
        return {
          ...details,
          appointment: `${day} ${starts_at}:00`,
          duration,
          total_price,
          total_price_after_itc: priceAfterTaxCredit({ ...details, total_price }),
        };
      }),
  );
};

const isPaused = (pauses: Pause[], time: string) =>
  pauses.some(({ start_date, end_date }) => start_date <= dayOf(time) && dayOf(time) <= end_date);

/** Enough sessions for one to remain after the longest pause. */
const countCleanings = (perWeek: number) => Math.floor((LONGEST_PAUSE_DAYS * perWeek) / 7) + 2;

/** When a session of a regular cleaning usually takes place. Single sessions can be moved. */
export const usualDate = ({ appointment, weekly_recurrence }: BookingDetails, index: number) =>
  addTime(appointment ?? '', { days: Math.floor((index * 7) / (weekly_recurrence || 1)) });

/** The sessions of a regular cleaning, without those in a pause. A promotion code only applies to the first one. */
export const planCleanings = ({ details, pauses, created_at }: Potential, count?: number) => {
  const perWeek = details.weekly_recurrence || 1;
  const sessions: BookingDetails[] = [];
  for (let index = 0; sessions.length < (count ?? countCleanings(perWeek)); index += 1) {
    const appointment = usualDate(details, index);
    if (isPaused(pauses, appointment)) continue;
    const session = { ...details, appointment };
    const isFirst = sessions.length === 0;
    sessions.push(isFirst ? session : pricedOn({ ...session, promotion: undefined }, created_at));
  }
  return sessions;
};

/** The sessions that are created when a pro accepts the request, in chronological order. */
export const planSessions = (potential: Potential): BookingDetails[] => {
  const { details } = potential;
  if (isRecurringChildcare(details)) return [planFreeMeeting(details)];
  return isRecurringCleaning(details) ? planCleanings(potential) : [details];
};
