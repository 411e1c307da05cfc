import { colors } from '@/ui/tokens/colors';

export const TYPES = {
  NORMAL: 'normal',
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
  SUCCESS: 'success',
  ERROR: 'error',
} as const;

export const SIZES = { NORMAL: 'md', SMALL: 'sm' } as const;

export const LINK_COLOR = {
  normal: colors.ink100,
  primary: colors.primary100,
  secondary: colors.info100,
  tertiary: colors.ink50,
  success: colors.success100,
  error: colors.error100,
  dark: colors.ink100,
};

export const SIZE_CONFIG = {
  md: { fontSize: 15, lineHeight: 1.333 },
  sm: { fontSize: 13, lineHeight: 1 },
  xxs: { fontSize: 9, lineHeight: 1 },
};
