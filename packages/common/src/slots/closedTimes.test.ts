import { localDateTime } from '../dates/localDateTime';
import { getClosedTimes } from './closedTimes';

const at = (time: string) => localDateTime(`2026-07-${time}`);
const choose = (first: string, ...others: string[]) => ({ primary: at(first), secondary: others.map(at) });

const opening = {
  business_hours: { start: { hour: 8, minute: 0 }, end: { hour: 20, minute: 0 } },
  minimumAppointment: at('07T10:10'),
  closedTimeSlots: [at('08T12:00')],
};

it.each([
  ['nothing while all are open', choose('07T10:30', '08T12:30', '09T08:00'), []],
  ['another time that has closed', choose('07T10:30', '08T12:00', '08T12:30'), ['08T12:00']],
  [
    'a time that has passed, on an earlier day too',
    choose('07T12:00', '07T10:00', '06T18:00'),
    ['07T10:00', '06T18:00'],
  ],
  ['the first choice alone, which takes the others along', choose('08T12:00', '07T10:00'), ['08T12:00']],
  ['nothing without a choice', { primary: null, secondary: [] }, []],
])('gives up %s', (_, appointment, closed) => {
  expect(getClosedTimes(appointment, opening).map((time) => time.format('DD[T]HH:mm'))).toEqual(closed);
});
