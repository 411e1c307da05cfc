import { localDateTime } from '../dates/localDateTime';
import { findSessionToCancel, getCancellationFee } from './cancellationFee';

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

it('cancels all sessions from the next one on, even if the customer sees a later one', () => {
  const infos = [
    { public_id: 'later', cancellable: true, appointment: '2026-07-20 09:00:00', fees },
    { public_id: 'cancelled by the pro', cancellable: false, appointment: '2026-07-06 09:00:00', fees },
    { public_id: 'next', cancellable: true, appointment: '2026-07-13 09:00:00', fees },
  ];
  expect(findSessionToCancel(infos, 'later', true)?.public_id).toBe('next');
  expect(findSessionToCancel(infos, 'later', false)?.public_id).toBe('later');
});
