import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';
import { Text } from '@/ui/typography/Text';

export const BORDER_RADIUS = 100;
export const BORDER_WIDTH = 1;

export const BUTTON_CONFIG_BY_SIZE = {
  lg: {
    Label: Text.ButtonLG,
    height: 46,
    paddingVertical: 8,
    iconSize: 22,
    iconRightMargin: 10,
    paddingHorizontal: 20,
    paddingHorizontalWithIcon: 15,
  },
  md: {
    Label: Text.ButtonMD,
    height: 39,
    paddingVertical: 6,
    iconSize: 19,
    iconRightMargin: 8,
    paddingHorizontal: 17,
    paddingHorizontalWithIcon: 13,
  },
  sm: {
    Label: Text.ButtonSM,
    height: 31,
    paddingVertical: 4,
    iconSize: 18,
    iconRightMargin: 5,
    paddingHorizontal: 17,
    paddingHorizontalWithIcon: 9,
  },
};

export const BUTTON_COLORS_BY_VARIANT = {
  black: {
    color: colors.white100,
    borderColor: colors.transparent,
    background: colors.ink100,
    pressedBackground: colors.ink120,
  },
  secondary: {
    color: colors.ink100,
    borderColor: colors.ink100,
    background: colors.transparent,
    pressedBackground: colors.ink20,
  },
  primary: {
    color: colors.white100,
    borderColor: colors.transparent,
    background: gradientValues.colors.default,
    pressedBackground: gradientValues.colors.gradient120,
  },
};

export type ButtonSize = keyof typeof BUTTON_CONFIG_BY_SIZE;
export type ButtonVariant = keyof typeof BUTTON_COLORS_BY_VARIANT;
