import { hexToRgb } from './colorFunctions';
import { colors } from './colors';

/** Above this brightness (0 to 255), dark text is easier to read than light text. */
const LIGHT_BACKGROUND_BRIGHTNESS = 186;

export const getTextColorForBackground = (
  background: string,
  dark: string = colors.ink100,
  light: string = colors.white100,
) => {
  const [red, green, blue] = hexToRgb(background);
  const brightness = 0.299 * red + 0.587 * green + 0.114 * blue;
  return brightness > LIGHT_BACKGROUND_BRIGHTNESS ? dark : light;
};
