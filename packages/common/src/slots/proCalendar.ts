import { MINUTES_IN_DAY, parseClockMinutes } from '../dates/clockMinutes';
import { memoizeByObject } from '../memoizeByObject';
import type { ProAccount } from '../pros/types';

/** In minutes: since 1970 in the calendar of a pro, since midnight for a single day. */
export type Period = { begin: number; end: number };
export type BusyPeriod = Period & {
  /** A longer period, in which the pro is close to the customer. */
  near?: Period;
};

const parsePeriod = ({ begin, end }: { begin: string; end: string }): Period => ({
  begin: parseClockMinutes(begin),
  end: parseClockMinutes(end),
});

/** Memoized, because the screens read the calendar again for every day, slot and tap. */
const getCalendar = memoizeByObject((pro: ProAccount) => ({
  firstDay: pro.next_available_day
    ? Math.floor(parseClockMinutes(pro.next_available_day) / MINUTES_IN_DAY)
    : Number.NEGATIVE_INFINITY,
  busyPeriods: (pro.unavailabilities ?? []).map(
    ({ begin, end, near }): BusyPeriod => ({
      ...parsePeriod({ begin, end }),
      near: near ? parsePeriod(near) : undefined,
    }),
  ),
}));

export const isTakingBookingsOn = (pro: ProAccount, day: number) => getCalendar(pro).firstDay <= day;

/** The busy periods that overlap a day, in minutes since its midnight: negative before that day. */
export const getUnavailabilitiesForDate = (pro: ProAccount, day: number): BusyPeriod[] => {
  const midnight = day * MINUTES_IN_DAY;
  const onDay = ({ begin, end }: Period): Period => ({ begin: begin - midnight, end: end - midnight });
  return getCalendar(pro)
    .busyPeriods.filter(({ begin, end }) => end > midnight && begin < midnight + MINUTES_IN_DAY)
    .map((period) => ({ ...onDay(period), near: period.near && onDay(period.near) }));
};
