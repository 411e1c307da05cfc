/*
 * Replays taps on time slots, starting from the empty selection of a new basket, and checks the
 * slots left and the update for nearby pros.
 */
import { localDateTime } from '../dates/localDateTime';
import { INITIAL_BASKET } from './initialBasket';
import { updateAppointment } from './updateAppointment';

const at = (time: string) => localDateTime(`2026-07-07T${time}:00`);

const tap = (...times: string[]) => {
  const { primary, secondary } = times.reduce(
    (selection, time) => updateAppointment(selection, at(time), false, false).appointment,
    INITIAL_BASKET.appointment,
  );
  // The primary slot comes first. If it is null, its formatted time is undefined, which is why a
  // cleared selection reads `[undefined]`.
  return [primary, ...secondary].map((date) => date?.format('HH:mm'));
};

it.each([
  [
    ['10:00', '12:00', '09:00'],
    ['10:00', '12:00', '09:00'],
  ],
  [
    ['10:00', '12:00', '09:00', '12:00'],
    ['10:00', '09:00'],
  ],
  [['10:00', '12:00', '10:00'], [undefined]],
])('after taps on %s, the selection is %s', (taps, selected) => {
  expect(tap(...taps)).toEqual(selected);
});

// Nearby on this day but not at this time records false. With nobody nearby all day, the key is
// left out.
it.each([
  [true, true, { appointmentNear: true }],
  [false, true, { appointmentNear: false }],
  [false, false, {}],
])(
  'records whether a pro is nearby (at this time: %s, on this day: %s)',
  (hasNearPro, hasNearProToday, fields) => {
    const update = updateAppointment(INITIAL_BASKET.appointment, at('10:00'), hasNearPro, hasNearProToday);
    expect(update.fieldsToUpdate).toEqual(fields);
  },
);
