import { getShownPins, PROGRESS_SEGMENTS, PROGRESSIVE_SHOW_STEPS, TOTAL_DURATION } from './searchSteps';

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

it('fills the bar exactly when the last pro is verified', () => {
  const sum = (parts: number[]) => Math.round(parts.reduce((total, part) => total + part, 0));
  expect(TOTAL_DURATION).toBeCloseTo(4000);
  expect(sum(PROGRESS_SEGMENTS.map(({ duration }) => duration))).toBe(4000);
  expect(sum(PROGRESSIVE_SHOW_STEPS.map(({ interval }) => interval))).toBe(4000);
});
