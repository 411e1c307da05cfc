import { cleaningOrder } from '../bookings/booking.fixture';
import { moveToFirstSession } from './moveToFirstSession';

/** The clocks change on 28 March 2027. */
const toDate = (time: string) => `2027-${time}:00`;

it.each([
  ['a weekly cleaning', 1, '04-07 09:30', '03-24 09:30', undefined],
  ['a cleaning every two weeks', 0.5, '04-07 09:30', '03-24 09:30', undefined],
  ['three cleanings a week', 3, '03-26 14:00', '03-24 09:30', '03-26 14:00'],
  ['a cleaning whose first session was moved', 1, '04-07 09:30', '03-25 14:00', '03-31 09:30'],
  ['a cleaning whose opened session was moved', 1, '04-08 14:00', '03-24 09:30', '03-31 09:30'],
])(
  'starts the change of %s with the first session, at its usual time',
  (_, recurrence, opened, first, usual) => {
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
