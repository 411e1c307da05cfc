import type { ViewStyle } from 'react-native';
import type { IconButtonType } from '@/ui/buttons/iconButtonConfig';
import type { IconName } from '@/ui/icons/Icon';
import { withOpacity } from '@/ui/tokens/colorFunctions';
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

export const FONT_SIZE = 13;
export const BORDER_RADIUS = 12;

type AlertBox = { type: AlertType; hasIcon: boolean; isClosable: boolean };

/** The paddings leave room for the icon and the close button, which have absolute positions. */
export const alertContainerStyle = ({ type, hasIcon, isClosable }: AlertBox): ViewStyle => ({
  backgroundColor: withOpacity(backgroundColorsByType[type], type === 'info' ? 1 : 0.1),
  borderRadius: BORDER_RADIUS,
  paddingVertical: 10,
  paddingLeft: hasIcon ? 40 : 15,
  paddingRight: isClosable ? 30 : 15,
});

export const alertTitleStyle: ViewStyle = { marginBottom: 2 };
export const alertMessageStyle: ViewStyle = { marginBottom: 2 };

/** Info alerts use the icon of errors upside down: the "!" in a circle becomes an "i". */
export const alertIconStyle = (type: AlertType): ViewStyle => ({
  position: 'absolute',
  left: 15,
  top: 0,
  bottom: 0,
  justifyContent: 'center',
  transform: type === 'info' ? [{ rotate: '-180deg' }] : [],
});

export const alertCloseButtonStyle: ViewStyle = { position: 'absolute', top: 5, right: 5 };
