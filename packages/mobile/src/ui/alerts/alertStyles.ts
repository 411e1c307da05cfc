import type { ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { type AlertType, backgroundColorsByType } from './alertTypes';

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
