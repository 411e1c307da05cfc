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

it('keeps the complete ranges, from Monday to Sunday', () => {
  const sunday = range('sunday', '09:00', '12:00');
  const monday = range('monday', '16:30', '19:00');
  const form = formSchedules([sunday, monday]);
  expect(basketSchedules(form)).toEqual([monday, sunday]);
  form.monday.push({ ...monday, ends_at: null });
  expect(basketSchedules(form)).toEqual([monday, sunday]);
});

const TOO_SHORT = 'The time slot must last at least 1 hour';

it.each<[string, string[], Times[]]>([
  ['one range', [], [['16:30', '19:00']]],
  ['an hour', [], [['18:00', '19:00']]],
  [
    'a morning and an evening',
    [],
    [
      ['17:00', '19:00'],
      ['07:00', '08:30'],
    ],
  ],
  ['no times yet', [], [[null, null]]],
  ['no duration', ['The time from 19:00 to 19:00 is invalid '], [['19:00', '19:00']]],
  ['45 minutes', [TOO_SHORT], [['18:15', '19:00']]],
  ['a start alone', ['The end time is compulsory '], [['18:00', null]]],
  ['an end alone', ['The start time is compulsory '], [[null, '18:00']]],
  ['the end of the day', ['The end time must be at 11.55pm at the latest. '], [['18:00', '24:00']]],
  ['an unusual minute', ['Please round up to 5 minutes ', TOO_SHORT], [['07:03', '07:30']]],
  ['another form', ['The start time 7:30 is invalid '], [['7:30', '09:00']]],
  [
    'ranges that touch',
    ['The 12:00 to 14:00 time overlap each other'],
    [
      ['10:00', '12:00'],
      ['12:00', '14:00'],
    ],
  ],
  [
    'three times the same',
    Array(3).fill('The 10:00 to 12:00 time overlap each other'),
    [
      ['10:00', '12:00'],
      ['10:00', '12:00'],
      ['10:00', '12:00'],
    ],
  ],
  [
    'a range beside one that counts for nothing',
    [TOO_SHORT],
    [
      ['10:00', '10:30'],
      ['10:00', '12:00'],
    ],
  ],
])('has this to say of %s: %j', (_, expected, times) => {
  expect(validateSchedules(onMonday(...times)).monday_errors ?? []).toEqual(expected);
});

it('lets days be alike, but wants one at least', () => {
  const days = [range('monday', '10:00', '12:00'), range('tuesday', '10:00', '12:00')];
  expect(validateSchedules(formSchedules(days))).toEqual({});
  expect(validateSchedules(formSchedules([]))).toEqual({ schedules: true });
});

it.each<[boolean, ChildcareSchedule[]]>([
  [true, [range('monday', '16:30', '19:00'), range('tuesday', '16:30', '19:00')]],
  [false, [range('monday', '17:00', '19:00'), range('tuesday', '17:00', '19:00')]],
  [true, [range('wednesday', '14:00', '15:00'), range('wednesday', '16:00', '17:00')]],
  [false, []],
])('finds enough hours: %s in %j', (expected, schedules) => {
  expect(hasEnoughHours(schedules)).toBe(expected);
});
