import { localDateTime } from '../dates/localDateTime';
import { getEndDateForSpotChildcare } from './endDate';

it.each([
  ['night', '00:30', '2026-03-11 00:30'],
  ['night', '01:00', '2026-03-11 01:00'],
  ['night', '23:30', '2026-03-10 23:30'],
  ['day', '00:30', '2026-03-10 00:30'],
])('%s care that starts on the 10th and ends at %s ends on %s', (care, endTime, expected) => {
  const end = getEndDateForSpotChildcare(localDateTime('2026-03-10T18:30:00'), endTime, care === 'night');
  expect(end.format('YYYY-MM-DD HH:mm')).toBe(expected);
});
