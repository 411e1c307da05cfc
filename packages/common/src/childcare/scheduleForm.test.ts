import type { WeekDay } from '../dates/weekDays';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { basketSchedules, type EditedSchedule, formSchedules, type ScheduleForm } from './scheduleForm';
import { hasEnoughHours } from './schedules';
import type { ChildcareSchedule } from './types';
import { validateSchedules } from './validateSchedules';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

type Times = [starts_at: string | null, ends_at: string | null];

const range = (weekday: WeekDay, starts_at: string, ends_at: string) => ({ weekday, starts_at, ends_at });
const onMonday = (...times: Times[]): Partial<ScheduleForm> => ({
  monday: times.map(([starts_at, ends_at]): EditedSchedule => ({ weekday: 'monday', starts_at, ends_at })),
});

it('keeps only time slots with a start and an end, from Monday to Sunday', () => {
  const sunday = range('sunday', '09:00', '12:00');
  const monday = range('monday', '16:30', '19:00');
  const form = formSchedules([sunday, monday]);
  expect(basketSchedules(form)).toEqual([monday, sunday]);
  form.monday.push({ ...monday, ends_at: null });
  expect(basketSchedules(form)).toEqual([monday, sunday]);
});

const TOO_SHORT = 'The time slot must last at least 1 hour';

it.each<[string, string[], Times[]]>([
  ['a valid time slot', [], [['16:30', '19:00']]],
  ['exactly one hour', [], [['18:00', '19:00']]],
  [
    'a morning and an evening',
    [],
    [
      ['17:00', '19:00'],
      ['07:00', '08:30'],
    ],
  ],
  ['no times yet', [], [[null, null]]],
  ['an end equal to the start', ['The time from 19:00 to 19:00 is invalid '], [['19:00', '19:00']]],
  ['45 minutes', [TOO_SHORT], [['18:15', '19:00']]],
  ['a missing end', ['The end time is compulsory '], [['18:00', null]]],
  ['a missing start', ['The start time is compulsory '], [[null, '18:00']]],
  ['an end at midnight', ['The end time must be at 11.55pm at the latest. '], [['18:00', '24:00']]],
  [
    'a start that is not a multiple of 5 minutes',
    ['Please round up to 5 minutes ', TOO_SHORT],
    [['07:03', '07:30']],
  ],
  ['a time without the leading zero', ['The start time 7:30 is invalid '], [['7:30', '09:00']]],
  [
    'time slots that touch',
    ['The 12:00 to 14:00 time overlap each other'],
    [
      ['10:00', '12:00'],
      ['12:00', '14:00'],
    ],
  ],
  [
    'three equal time slots',
    Array(3).fill('The 10:00 to 12:00 time overlap each other'),
    [
      ['10:00', '12:00'],
      ['10:00', '12:00'],
      ['10:00', '12:00'],
    ],
  ],
  [
    'a time slot that overlaps an invalid one',
    [TOO_SHORT],
    [
      ['10:00', '10:30'],
      ['10:00', '12:00'],
    ],
  ],
])('for %s, shows the errors %j', (_, expected, times) => {
  expect(validateSchedules(onMonday(...times)).monday_errors ?? []).toEqual(expected);
});

it('allows the same times on several days, and requires at least one day', () => {
  const days = [range('monday', '10:00', '12:00'), range('tuesday', '10:00', '12:00')];
  expect(validateSchedules(formSchedules(days))).toEqual({});
  expect(validateSchedules(formSchedules([]))).toEqual({ schedules: true });
});

it.each<[boolean, ChildcareSchedule[]]>([
  [true, [range('monday', '16:30', '19:00'), range('tuesday', '16:30', '19:00')]],
  [false, [range('monday', '17:00', '19:00'), range('tuesday', '17:00', '19:00')]],
  [true, [range('wednesday', '14:00', '15:00'), range('wednesday', '16:00', '17:00')]],
  [false, []],
])('has enough hours: %s for %j', (expected, schedules) => {
  expect(hasEnoughHours(schedules)).toBe(expected);
});
