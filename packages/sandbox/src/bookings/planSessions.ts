import { addDays, addTime, today, weekday } from '../clock.ts';
import { priceAfterTaxCredit } from './paidByTheHour.ts';
import { moveTo } from './price.ts';
import type { BookingDetails } from './records.ts';
import { isRecurringChildcare, isRecurringCleaning } from './stages.ts';

/** How many sessions of a regular cleaning are created in advance. */
export const SESSIONS_AHEAD = 8;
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

export const daysBetweenSessions = ({ weekly_recurrence }: Pick<BookingDetails, 'weekly_recurrence'>) =>
  Math.round(7 / (weekly_recurrence || 1));

/** The sessions that are created when a pro accepts the request, in chronological order. */
export const planSessions = (details: BookingDetails, requestedAt: string): BookingDetails[] => {
  if (isRecurringChildcare(details)) return [planFreeMeeting(details)];
  const { appointment } = details;
  if (!isRecurringCleaning(details) || !appointment) return [details];
  const days = daysBetweenSessions(details);
  return Array.from({ length: SESSIONS_AHEAD }, (_, index) =>
    moveTo(details, addTime(appointment, { days: index * days }), requestedAt),
  );
};
