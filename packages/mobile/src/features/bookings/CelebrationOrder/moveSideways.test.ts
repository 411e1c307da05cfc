import { moveSideways } from './moveSideways';

it.each([
  ['moves with its speed', { x: 100, xVel: 100 }, { x: 200, xVel: 100 }],
  ['bounces off the right edge', { x: 300, xVel: 100 }, { x: 374, xVel: -20 }],
  ['bounces off the left edge', { x: 50, xVel: -100 }, { x: 0, xVel: 20 }],
])('%s', (_, before, after) => {
  expect(moveSideways(before, 1, 374, 0.2)).toEqual(after);
});
