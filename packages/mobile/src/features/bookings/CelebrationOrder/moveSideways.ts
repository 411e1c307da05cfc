type HorizontalMotion = { x: number; xVel: number };

/** Moves a piece horizontally for some seconds. It bounces off the edges, and loses speed. */
export const moveSideways = (
  { x, xVel }: HorizontalMotion,
  seconds: number,
  maxX: number,
  elasticity: number,
): HorizontalMotion => {
  'worklet';
  const next = x + seconds * xVel;
  if (next > maxX) return { x: maxX, xVel: -xVel * elasticity };
  if (next < 0) return { x: 0, xVel: -xVel * elasticity };
  return { x: next, xVel };
};
