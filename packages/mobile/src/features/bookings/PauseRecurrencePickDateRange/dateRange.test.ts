/*
 * Checks the two rules of a pause: how a tap changes the range, and which day is the last one to
 * choose. Days are written as month and day of one fixed year, so the tables stay short and the
 * results can be compared as text.
 */
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { chooseDay, getMaxDate } from './dateRange';

const day = (date: string) => localDateTime(`2027-${date}`);
const format = (date?: ReturnType<typeof day>) => date?.format('MM-DD');

// The columns are the name, the range before the tap as a list of none, one or two days, the
// tapped day, and the expected start and end.
it.each<[string, string[], string, (string | undefined)[]]>([
  ['starts a range', [], '03-10', ['03-10', undefined]],
  ['on an earlier day starts a new range', ['03-10'], '03-08', ['03-08', undefined]],
  ['on the first day changes nothing', ['03-10'], '03-10', ['03-10', undefined]],
  ['on a later day ends the range', ['03-10'], '03-12', ['03-10', '03-12']],
  ['within a complete range starts a new range', ['03-10', '03-12'], '03-11', ['03-11', undefined]],
])('a tap %s', (_, [start, end], tapped, range) => {
  const { startDate, endDate } = chooseDay(
    { startDate: start ? day(start) : undefined, endDate: end ? day(end) : undefined },
    day(tapped),
  );
  expect([format(startDate), format(endDate)]).toEqual(range);
});

it.each([
  [undefined, '09-02'],
  ['03-10', '05-09'],
  ['08-02', '09-02'],
])('limits the end of a pause (start: %s) to %s', (start, last) => {
  // The last day depends on the current time, so the clock is set to 2 March, 10:00. Sixty days
  // after 10 March is 9 May, which is the limit. Sixty days after 2 August would be 1 October, so
  // the general limit of 2 September wins.
  jest.useFakeTimers({ now: day('03-02').add(10, 'hour').toDate() });
  expect(format(getMaxDate(start ? day(start) : undefined))).toBe(last);
  jest.useRealTimers();
});
