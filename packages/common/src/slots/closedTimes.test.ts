import { localDateTime } from '../dates/localDateTime';
import { getClosedTimes } from './closedTimes';

const at = (time: string) => localDateTime(`2026-07-${time}`);
const select = (first: string, ...others: string[]) => ({ primary: at(first), secondary: others.map(at) });

const opening = {
  business_hours: { start: { hour: 8, minute: 0 }, end: { hour: 20, minute: 0 } },
  minimumAppointment: at('07T10:10'),
  closedTimeSlots: [at('08T12:00')],
};

it.each([
  ['nothing if all times are open', select('07T10:30', '08T12:30', '09T08:00'), []],
  ['a secondary time that has closed', select('07T10:30', '08T12:00', '08T12:30'), ['08T12:00']],
  [
    'past times, today or on an earlier day',
    select('07T12:00', '07T10:00', '06T18:00'),
    ['07T10:00', '06T18:00'],
  ],
  ['only the primary time if it has closed', select('08T12:00', '07T10:00'), ['08T12:00']],
  ['nothing without a selection', { primary: null, secondary: [] }, []],
])('returns %s', (_, appointment, closed) => {
  expect(getClosedTimes(appointment, opening).map((time) => time.format('DD[T]HH:mm'))).toEqual(closed);
});
