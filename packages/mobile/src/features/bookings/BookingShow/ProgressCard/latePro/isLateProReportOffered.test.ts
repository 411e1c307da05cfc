/*
 * Pins both ends of the reporting window, which are excluded: for a session at 9:00, exactly
 * 9:05:00 and 11:00:00 are refused. The last row is inside the window but has the wrong stage.
 */
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { isLateProReportOffered } from './isLateProReportOffered';

it.each([
  ['09:05:00', 'Accepted', false],
  ['09:05:01', 'Accepted', true],
  ['10:59:59', 'Accepted', true],
  ['11:00:00', 'Accepted', false],
  ['09:30:00', 'Cancelled', false],
] as const)('is offered at %s, for a session at 9:00 with the stage "%s": %s', (time, stage, isOffered) => {
  const now = localDateTime(`2026-07-13 ${time}`);
  expect(isLateProReportOffered({ ...cleaningOrder, stage }, now)).toBe(isOffered);
});
