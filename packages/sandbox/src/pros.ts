import type { Country } from '@tolvik/common/country';
import type { Absence, ProAccount, Unavailability } from '@tolvik/common/pros/types';
import { addDays, addTime, dayOf, today, weekday } from './clock.ts';
import { sandboxUrl } from './http/text.ts';
import { PROS, type Pro } from './records/pros.ts';

export const getPictureUrl = ({ hasPicture, first_name }: Pro) =>
  hasPicture ? sandboxUrl(`/pictures/pros/${first_name.toLowerCase()}.png`) : '';

export const getProfileUrl = ({ public_id }: Pro) => sandboxUrl(`/pros/${public_id}`);

const absences = ({ awayInDays, country }: Pro): Absence[] => {
  if (!awayInDays) return [];
  const [first, last] = awayInDays;
  return [{ off_from: addDays(today(country), first), off_until: addDays(today(country), last) }];
};

const worksOn = (pro: Pro, day: string) =>
  pro.weekdays.includes(weekday(day)) &&
  !absences(pro).some(({ off_from, off_until }) => off_from <= day && day <= off_until);

const nextWorkingDay = (pro: Pro, after = today(pro.country)): string => {
  const day = addDays(after, 1);
  return worksOn(pro, day) ? day : nextWorkingDay(pro, day);
};

const unavailabilities = ({ busy, country }: Pro): Unavailability[] =>
  busy.map(({ inDays, from, to, nearMinutes }) => {
    const day = addDays(today(country), inDays);
    const begin = `${day} ${from}:00`;
    const end = `${day} ${to}:00`;
    if (!nearMinutes) return { begin, end };
    return {
      begin,
      end,
      near: { begin: addTime(begin, { minutes: -nearMinutes }), end: addTime(end, { minutes: nearMinutes }) },
    };
  });

/** The pro in the format of the API, with the calendar from which the app computes free times. */
export const toProAccount = (pro: Pro): ProAccount => {
  const { id, public_id, first_name, gender, status, weekdays, hours } = pro;
  const [start, end] = hours;
  return {
    id,
    public_id,
    first_name,
    gender,
    status,
    profile_picture: getPictureUrl(pro),
    next_available_day: nextWorkingDay(pro),
    is_referee: false,
    near_user: false,
    opening_hours: weekdays.map((day) => ({
      weekday: day,
      start: { hour: start, minute: 0 },
      end: { hour: end, minute: 0 },
    })),
    unavailabilities: unavailabilities(pro),
    absences: absences(pro),
  };
};

/** Whether the pro can start at that time. */
export const isFree = (pro: Pro, time: string) => {
  const hour = Number(time.slice(11, 13));
  return (
    pro.status === 'valid' &&
    worksOn(pro, dayOf(time)) &&
    pro.hours[0] <= hour &&
    hour < pro.hours[1] &&
    !unavailabilities(pro).some(({ begin, end }) => begin <= time && time < end)
  );
};

export type Search = { country: Country; universe: string; gender?: unknown };

/** The pros of a universe in a country. `gender` filters only if it is "man" or "woman". */
export const findPros = ({ country, universe, gender }: Search) =>
  PROS.filter(
    (pro) =>
      pro.country === country &&
      pro.universes.some((reference) => reference === universe) &&
      ((gender !== 'man' && gender !== 'woman') || pro.gender === gender),
  );

export const isAnyProFree = (search: Search, time: string) =>
  findPros(search).some((pro) => isFree(pro, time));
