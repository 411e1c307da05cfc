import type { Country } from '@tolvik/common/country';

const ZONES: Record<Country, string> = { FR: 'Europe/Paris', GB: 'Europe/London' };

let ahead = 0;

/** For tests: sets the clock, which then keeps running. Without an argument, resets the clock to the real time. */
export const setClock = (instant?: Date) => {
  ahead = instant ? instant.getTime() - Date.now() : 0;
};

/** All times are local times of the country, written as "YYYY-MM-DD HH:mm:ss": such strings sort chronologically. */
export const now = (country: Country) =>
  new Date(Date.now() + ahead).toLocaleString('sv-SE', { timeZone: ZONES[country] });

export const today = (country: Country) => dayOf(now(country));

export const dayOf = (time: string) => time.slice(0, 10);

/** Adds to a local time. One day later is the same hour, even if daylight saving time starts or ends in between. */
export const addTime = (time: string, by: { days?: number; minutes?: number }) => {
  const moved = new Date(`${time.replace(' ', 'T')}Z`);
  moved.setUTCMinutes(moved.getUTCMinutes() + (by.days ?? 0) * 24 * 60 + (by.minutes ?? 0));
  return moved.toISOString().slice(0, 19).replace('T', ' ');
};

export const addDays = (day: string, days: number) => dayOf(addTime(`${day} 00:00:00`, { days }));

/** From 0 for Sunday to 6 for Saturday. */
export const weekday = (day: string) => new Date(`${day}T00:00:00Z`).getUTCDay();

/** Rounds up to the next full or half hour. */
export const nextHalfHour = (time: string) => {
  const minute = Number(time.slice(14, 16));
  return addTime(`${time.slice(0, 17)}00`, { minutes: (30 - (minute % 30)) % 30 });
};
