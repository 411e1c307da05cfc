import { colors } from '@/ui/tokens/colors';

const line = (x1: number, y1: number, x2: number, y2: number) => ({ x1, y1, x2, y2 });

export const CIRCLE = { cx: 15, cy: 15, r: 14, strokeWidth: 1 };

export const SHAPES = {
  plus: {
    first: line(8, 15, 22, 15),
    second: line(15, 8, 15, 22),
    fill: colors.white100,
    outline: colors.ink100,
    lines: colors.ink100,
    lineWidth: 2,
  },
  tick: {
    first: line(10, 15, 14, 20),
    second: line(14, 20, 21, 12),
    fill: colors.primary100,
    outline: colors.primary100,
    lines: colors.white100,
    lineWidth: 3,
  },
};
