import { colors } from '@/ui/tokens/colors';

export const CONFETTI_SIZE = 16;

const PALETTE = [colors.blue100, colors.primary100, colors.pink40, colors.pink100, colors.yellow100];

export const randomValue = (min: number, max: number) => min + Math.random() * (max - min);

/** They are thrown from two points above the screen. */
const getStartX = (index: number, windowWidth: number) =>
  windowWidth * (index % 2 === 1 ? 0.25 : 0.75) - CONFETTI_SIZE / 2;

/** What sets one piece apart from the others. */
export const createRandomPiece = (index: number, windowWidth: number) => ({
  color: PALETTE[index % PALETTE.length],
  /** How much of its speed an edge gives back. */
  elasticity: randomValue(0.1, 0.4),
  duration: randomValue(2000, 6000),
  finalAngleDeg: randomValue(-2, 2) * 360,
  x: getStartX(index, windowWidth),
  /** A second. */
  xVel: randomValue(-200, 200),
});
