import { colors } from '@/ui/tokens/colors';

export const CONFETTI_SIZE = 16;

const PALETTE = [colors.blue100, colors.primary100, colors.pink40, colors.pink100, colors.yellow100];

export const randomValue = (min: number, max: number) => min + Math.random() * (max - min);

/** All pieces fall from one of two points above the screen. */
const getStartX = (index: number, windowWidth: number) =>
  windowWidth * (index % 2 === 1 ? 0.25 : 0.75) - CONFETTI_SIZE / 2;

export const createRandomPiece = (index: number, windowWidth: number) => ({
  color: PALETTE[index % PALETTE.length],
  /** The part of its speed that a piece keeps when it bounces off an edge. */
  elasticity: randomValue(0.1, 0.4),
  duration: randomValue(2000, 6000),
  finalAngleDeg: randomValue(-2, 2) * 360,
  x: getStartX(index, windowWidth),
  /** Horizontal speed, in points per second. */
  xVel: randomValue(-200, 200),
});
