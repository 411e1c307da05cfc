/*
 * Checks which differences between a cleaning booking and the basket made from it count as a
 * modification. The basket starts out identical to the booking, and a test then overrides single
 * fields, so a result of true comes from the override.
 */
import { cleaningOption, cleaningOrder } from '../bookings/booking.fixture';
import type { Booking } from '../bookings/types';
import { createCleaningBasketFromBooking } from './basketFromBooking';
import { hasModificationsForCleaning } from './cleaningModifications';

/**
 * The basket calls the field `weekly_recurrence`, the compared object `weeklyRecurrence`, hence
 * the renaming. `changes` is spread last so that it wins.
 */
const compare = (changes: object, booking: Booking = cleaningOrder) => {
  const { weekly_recurrence, ...basket } = createCleaningBasketFromBooking(booking);
  return hasModificationsForCleaning({ ...basket, booking, weeklyRecurrence: weekly_recurrence, ...changes });
};

const { appointment } = createCleaningBasketFromBooking({
  ...cleaningOrder,
  other_disponibilities: ['2026-07-13 14:00:00', '2026-07-14 08:00:00'],
});
const [first, second] = appointment.secondary;

it.each([
  ['another option', { cleaningPrestationOptions: [cleaningOption('ironing')] }],
  ['another duration', { duration: 120 }],
  ['another recurrence', { weeklyRecurrence: 1 }],
  ['another time', { appointment: { ...appointment, primary: second } }],
  ['one more availability', { appointment }],
  ['a new pet', { hasPets: true }],
])('detects %s', (_, changes) => {
  expect(compare(changes)).toBe(true);
});

// Also guards against sorting in place: the arrays passed in belong to the basket state and must
// keep their order.
it('ignores the order of options and times, without sorting the given arrays', () => {
  const booking = { ...cleaningOrder, other_disponibilities: ['2026-07-13 14:00:00', '2026-07-14 08:00:00'] };
  const options = [cleaningOption('ironing'), cleaningOption('house_cleaning_products')];
  const secondary = [second, first];
  expect(
    compare({ cleaningPrestationOptions: options, appointment: { ...appointment, secondary } }, booking),
  ).toBe(false);
  expect(options.map(({ reference }) => reference)).toEqual(['ironing', 'house_cleaning_products']);
  expect(secondary).toEqual([second, first]);
});

// The null falls back to `PUNCTUAL_CLEANING_RECURRENCE` while the booked 0 is kept, so this passes
// only while that constant is 0.
it('treats a recurrence of null and of 0 as equal', () => {
  expect(compare({ weeklyRecurrence: null }, { ...cleaningOrder, weekly_recurrence: 0 })).toBe(false);
});
