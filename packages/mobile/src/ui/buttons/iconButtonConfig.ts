import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';

export const ICON_BUTTON_DEFAULT_SIZE = 30;

const { default: primaryGradient, gradient120 } = gradientValues.colors;

const outlined = (color: string) => ({
  background: colors.transparent,
  pressedBackground: colors.ink20,
  borderColor: color,
  iconColor: color,
});

export const ICON_BUTTON_COLORS_BY_TYPE = {
  primary: {
    background: primaryGradient,
    pressedBackground: gradient120,
    borderColor: undefined,
    iconColor: colors.white100,
  },
  secondary: outlined(colors.ink100),
  white: {
    background: colors.white100,
    pressedBackground: colors.white100,
    borderColor: colors.transparent,
    iconColor: colors.ink100,
  },
  info: outlined(colors.ink100),
  infolight: outlined(colors.ink50),
  infodark: outlined(colors.ink100),
  success: outlined(colors.success100),
  danger: outlined(colors.error100),
  transparent: { ...outlined(colors.transparent), iconColor: colors.whiteAlpha50 },
};

export type IconButtonType = keyof typeof ICON_BUTTON_COLORS_BY_TYPE;
