/** From Monday to Sunday. `index` is the value of `DateTime.day()`, where Sunday is 0. */
export const WEEK_DAYS = [
  { name: 'monday', index: 1 },
  { name: 'tuesday', index: 2 },
  { name: 'wednesday', index: 3 },
  { name: 'thursday', index: 4 },
  { name: 'friday', index: 5 },
  { name: 'saturday', index: 6 },
  { name: 'sunday', index: 0 },
] as const;

export type WeekDay = (typeof WEEK_DAYS)[number]['name'];

/** The same days, but `index` is the value of `DateTime.isoWeekday()`, where Sunday is 7. */
export const ISO_WEEK_DAYS = WEEK_DAYS.map(({ name }, rank) => ({ name, index: rank + 1 }));

export const DAY_MINOR_FORMAT = 'dddd';
export const WEEKDAY_DAY_MONTH_FORMAT = 'ddd DD MMM';
export const STANDARD_DATE_FORMAT = 'YYYY-MM-DD';
