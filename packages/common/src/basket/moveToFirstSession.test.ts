import { cleaningOrder } from '../bookings/booking.fixture';
import { moveToFirstSession } from './moveToFirstSession';

/** The clocks change on 28 March 2027. */
const toDate = (time: string) => `2027-${time}:00`;

const move = (weekly_recurrence: number, opened: string, sessions: string[]) =>
  moveToFirstSession({
    ...cleaningOrder,
    weekly_recurrence,
    appointment: toDate(opened),
    recurrence_orders: sessions.map((session) => ({ public_id: session, appointment: toDate(session) })),
  })?.appointment;

const [FIRST, ...OTHERS] = ['03-24 09:30', '03-31 09:30', '04-07 09:30', '04-14 09:30'] as const;
const TWICE_A_WEEK = [FIRST, '03-26 14:00', '03-31 09:30', '04-02 14:00'];
/** Wednesday, Friday and Monday, until the third Wednesday. */
const THREE_TIMES_A_WEEK = [
  ...[FIRST, '03-26 14:00', '03-29 18:00'],
  ...['03-31 09:30', '04-02 14:00', '04-05 18:00', '04-07 09:30'],
];
const without = (sessions: string[], ...cancelled: string[]) =>
  sessions.filter((session) => !cancelled.includes(session));

it.each([
  ['a weekly cleaning', 1, '04-07 09:30', [FIRST, ...OTHERS]],
  ['a weekly cleaning whose first session starts later', 1, '04-07 09:30', ['03-24 14:00', ...OTHERS]],
  ['a cleaning every two weeks', 0.5, '04-07 09:30', [FIRST, '04-07 09:30']],
  ['two cleanings a week, if the days match', 2, '03-31 09:30', TWICE_A_WEEK],
  ['two cleanings a week, one cancelled', 2, FIRST, without(TWICE_A_WEEK, '03-31 09:30')],
  ['three cleanings a week', 3, '04-07 09:30', THREE_TIMES_A_WEEK],
  ['three cleanings a week, one cancelled', 3, '04-07 09:30', without(THREE_TIMES_A_WEEK, '03-31 09:30')],
  [
    'three cleanings a week, two cancelled',
    3,
    FIRST,
    without(THREE_TIMES_A_WEEK, '03-31 09:30', '04-07 09:30'),
  ],
])('moves the appointment to the first session of %s', (_, recurrence, opened, sessions) => {
  expect(move(recurrence, opened, sessions)).toBe(toDate(FIRST));
});

it.each([
  ['the first session was moved to another day', 1, '04-07 09:30', ['03-25 14:00', ...OTHERS]],
  [
    'the first session was moved by a week',
    0.5,
    '04-07 09:30',
    ['03-31 09:30', '04-07 09:30', '04-21 09:30'],
  ],
  ['the opened session was moved to another day', 1, '03-25 14:00', ['03-25 14:00', ...OTHERS]],
  ['the opened session was moved to another hour', 1, '03-24 14:00', ['03-24 14:00', ...OTHERS]],
  [
    'the first of two cleanings a week was moved',
    2,
    '03-25 14:00',
    ['03-25 14:00', ...TWICE_A_WEEK.slice(1)],
  ],
  [
    'the first of three cleanings a week was moved, and another one cancelled',
    3,
    '03-25 14:00',
    ['03-25 14:00', ...without(THREE_TIMES_A_WEEK, FIRST, '04-05 18:00')],
  ],
  ['the first session of the week is on another day', 2, '03-26 14:00', TWICE_A_WEEK],
])('finds no appointment for all sessions if %s', (_, recurrence, opened, sessions) => {
  expect(move(recurrence, opened, sessions)).toBeUndefined();
});
