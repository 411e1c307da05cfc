/*
 * Checks which pins show and which are verified, from zero steps to one past the last.
 */
import { getShownPins } from './searchSteps';

it.each([
  [0, []],
  [1, [false]],
  [2, [true]],
  [3, [true, false]],
  [8, [true, true, true, true]],
  [9, [true, true, true, true]],
])('shows the pros after %i steps, verified or not: %j', (stepCount, verified) => {
  expect(getShownPins(stepCount).map((pin) => pin.verified)).toEqual(verified);
});
