import { localDateTime } from '../dates/localDateTime';
import { getCancellationFee } from './cancellationFee';

const fees = [
  { until: '2026-07-12 09:00:00', amount: 0 },
  { until: '2026-07-13 01:00:00', amount: 500 },
];

it.each([
  ['2026-07-12 08:59:59', 0],
  ['2026-07-12 09:00:00', 500],
  ['2026-07-13 02:00:00', 0],
])('at %s, a cancellation costs %d cents', (now, fee) => {
  expect(getCancellationFee({ fees }, localDateTime(now))).toBe(fee);
});
