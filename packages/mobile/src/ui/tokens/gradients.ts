import { colors } from './colors';

export const gradientValues = {
  angle: 60,
  colors: {
    default: ['#EB8030', colors.primary100, colors.primary100, colors.pink120],
    gradient50: ['#F5BE99', '#F5B39F', '#F5B39F', '#F8B0CB'],
    gradient110: ['#DF7830', '#DF623D', '#DF623D', '#E65D8E'],
    gradient120: ['#D4712D', '#D45D3A', '#D45D3A', '#DA5891'],
  },
} as const;

export const horizontalGradientProps = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
