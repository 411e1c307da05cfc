/*
 * Checks where a change of all sessions starts and which duration it takes. The clock is fixed, as
 * the result depends on which usual times have already passed.
 */
import { cleaningOrder } from '../bookings/booking.fixture';
import { moveToFirstSession } from './moveToFirstSession';

/** The clocks change on 28 March 2027. */
const toDate = (time: string) => `2027-${time}:00`;

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-19T12:00:00Z') }));
afterAll(() => jest.useRealTimers());

// Columns: weekly recurrence, opened session, first session, usual time if known. For the session
// moved to 20 March, the nearest usual time is 17 March, which is past on 19 March, so the result
// is a week later: 24 March.
it.each([
  ['a weekly cleaning', 1, '04-07 09:30', '03-24 09:30', undefined],
  ['a cleaning every two weeks', 0.5, '04-07 09:30', '03-24 09:30', undefined],
  ['three cleanings a week', 3, '03-26 14:00', '03-24 09:30', '03-26 14:00'],
  ['a cleaning whose first session was moved', 1, '04-07 09:30', '03-25 14:00', '03-31 09:30'],
  ['a weekly cleaning moved from a past day', 1, '03-24 09:30', '03-20 14:00', '03-24 09:30'],
  ['a cleaning whose opened session was moved', 1, '04-08 14:00', '03-24 09:30', '03-31 09:30'],
])(
  'starts the change of %s at the first usual time that is still ahead',
  (_, recurrence, opened, first, usual) => {
    // Without a usual time, the opened session's own time stands in for it: 7 April minus two
    // weeks is 24 March, still at 09:30 although the clocks change in between.
    const { appointment } = moveToFirstSession({
      ...cleaningOrder,
      weekly_recurrence: recurrence,
      appointment: toDate(opened),
      recurrence_orders: [first, opened].map((time) => ({ public_id: time, appointment: toDate(time) })),
      recurrence_next_appointment: usual && toDate(usual),
    });
    expect(appointment).toBe('2027-03-24 09:30:00');
  },
);

it('keeps the usual duration of all sessions if only the next one was made longer', () => {
  const recurrence_orders = [
    { public_id: 'order_longer', appointment: toDate('03-24 09:30'), duration: 240 },
    { public_id: 'order_usual', appointment: toDate('03-31 09:30'), duration: 180 },
  ];
  const booking = { ...cleaningOrder, duration: 240, recurrence_orders };
  expect(moveToFirstSession(booking).duration).toBe(180);
});
