import { setDateLocale } from '../dates/setDateLocale';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { groupSchedulesByDay } from './schedulesByDay';
import type { ChildcareSchedule } from './types';

it('sorts the days from Monday, and the time slots of a day by start', () => {
  setI18nConfig({ translations: mobile, locale: 'fr' });
  setDateLocale();
  const range = (weekday: ChildcareSchedule['weekday'], starts_at: string) => ({
    weekday,
    starts_at,
    ends_at: '20:00',
  });
  const schedules = [range('sunday', '10:00'), range('monday', '18:00'), range('monday', '09:00')];
  const days = groupSchedulesByDay(schedules).map(({ weekDayFormatted, slots }) => [
    weekDayFormatted,
    slots.map(({ starts_at }) => starts_at),
  ]);
  expect(days).toEqual([
    ['Lundi', ['09:00', '18:00']],
    ['Dimanche', ['10:00']],
  ]);
  expect(schedules[1]?.starts_at).toBe('18:00');
  expect(groupSchedulesByDay()).toEqual([]);
});
