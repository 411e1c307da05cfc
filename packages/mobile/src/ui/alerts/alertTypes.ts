import type { IconButtonType } from '@/ui/buttons/iconButtonConfig';
import type { IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

export const TYPES = { ERROR: 'error', INFO: 'info', SUCCESS: 'success' } as const;

export type AlertType = (typeof TYPES)[keyof typeof TYPES];

export const colorsByType: Record<AlertType, string> = {
  error: colors.error100,
  success: colors.success100,
  info: colors.ink100,
};

export const backgroundColorsByType: Record<AlertType, string> = {
  error: colors.error100,
  success: colors.success100,
  info: colors.cream100,
};

export const namesByType: Record<AlertType, IconName> = {
  error: 'exclamation-circle',
  success: 'check-circle',
  info: 'exclamation-circle',
};

export const closeButtonsByType: Record<AlertType, IconButtonType> = {
  error: 'danger',
  success: 'success',
  info: 'info',
};
