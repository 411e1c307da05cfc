import { isSmallDevice } from '@/core/config/device';
import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';
import { Text } from '@/ui/typography/Text';

export const BORDER_RADIUS = 100;
export const BORDER_WIDTH = 1;

export const HEIGHT_BY_SIZE = { lg: 46, md: 39, sm: 31 };
// Narrower on small phones, where a small button has little room, for example beside the logo in the header.
export const PADDING_HORIZONTAL_BY_SIZE = { lg: 20, md: 17, sm: isSmallDevice() ? 11 : 17 };

export const BUTTON_CONFIG_BY_SIZE = {
  lg: {
    Label: Text.ButtonLG,
    height: HEIGHT_BY_SIZE.lg,
    paddingVertical: 8,
    iconSize: 22,
    iconRightMargin: 10,
    paddingHorizontal: PADDING_HORIZONTAL_BY_SIZE.lg,
    paddingHorizontalWithIcon: 15,
  },
  md: {
    Label: Text.ButtonMD,
    height: HEIGHT_BY_SIZE.md,
    paddingVertical: 6,
    iconSize: 19,
    iconRightMargin: 8,
    paddingHorizontal: PADDING_HORIZONTAL_BY_SIZE.md,
    paddingHorizontalWithIcon: 13,
  },
  sm: {
    Label: Text.ButtonSM,
    height: HEIGHT_BY_SIZE.sm,
    paddingVertical: 4,
    iconSize: 18,
    iconRightMargin: 5,
    paddingHorizontal: PADDING_HORIZONTAL_BY_SIZE.sm,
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
