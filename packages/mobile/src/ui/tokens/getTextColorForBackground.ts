import { hexToRgb } from './colorFunctions';
import { colors } from './colors';

/** How bright a background must look, from 0 to 255, before dark text reads better on it than light text. */
const LIGHT_BACKGROUND = 186;

export const getTextColorForBackground = (
  background: string,
  dark: string = colors.ink100,
  light: string = colors.white100,
) => {
  const [red, green, blue] = hexToRgb(background);
  const brightness = 0.299 * red + 0.587 * green + 0.114 * blue;
  return brightness > LIGHT_BACKGROUND ? dark : light;
};
