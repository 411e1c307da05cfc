/** Weekly schedules begin on Monday; `index` counts from Sunday, as `DateTime.day()` does. */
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

/** The same days numbered as `DateTime.isoWeekday()` does. */
export const ISO_WEEK_DAYS = WEEK_DAYS.map(({ name }, rank) => ({ name, index: rank + 1 }));

export const DAY_MINOR_FORMAT = 'dddd';
export const WEEKDAY_DAY_MONTH_FORMAT = 'ddd DD MMM';
export const STANDARD_DATE_FORMAT = 'YYYY-MM-DD';
