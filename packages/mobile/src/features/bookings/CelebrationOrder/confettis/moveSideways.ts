type HorizontalMotion = { x: number; xVel: number };

/** Moves a piece sideways for some seconds. At an edge it turns round, slower. */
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
