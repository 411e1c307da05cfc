import { getFrequencyChoices, getRecurrenceName } from './recurrences';

const weeklyRecurrences = { weekly: 1, biweekly: 0.5, every_4_weeks: 0.25, several: 2 };

it.each([
  [1, 'weekly'],
  [0.25, 'every_4_weeks'],
  [3, 'several'],
  [0, undefined],
])('names a recurrence of %s a week: %s', (value, name) => {
  expect(getRecurrenceName(value, weeklyRecurrences)).toBe(name);
});

it('offers only frequencies that the universe has a value for', () => {
  const offered = (recurrences: object, isOnceAMonthOffered: boolean) =>
    getFrequencyChoices(recurrences, { isOnceAMonthOffered }).map(({ name }) => name);
  expect(offered(weeklyRecurrences, true)).toEqual(['weekly', 'biweekly', 'every_4_weeks']);
  expect(offered(weeklyRecurrences, false)).toEqual(['weekly', 'biweekly']);
  expect(offered({ weekly: 1, every_4_weeks: 0.25 }, true)).toEqual(['weekly', 'every_4_weeks']);
});
