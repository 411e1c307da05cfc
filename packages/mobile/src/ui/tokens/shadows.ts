import { Platform, type ViewStyle } from 'react-native';
import { withOpacity } from './colorFunctions';
import { colors } from './colors';

const OPACITY = 0.06;

const createShadow = (radius: number, height: number) =>
  Platform.select<ViewStyle>({
    ios: {
      shadowColor: colors.ink120,
      shadowOpacity: OPACITY,
      shadowOffset: { width: 0, height },
      shadowRadius: radius,
    },
    android: { shadowColor: withOpacity(colors.ink120, 0.3), elevation: 10, opacity: 0.99 },
    // The blur radius of CSS is twice the shadow radius of iOS.
    default: { boxShadow: `0px ${height}px ${radius * 2}px ${withOpacity(colors.ink120, OPACITY)}` },
  });

export const boxShadow = { small: createShadow(10, 2), normal: createShadow(20, 2) };

/** The same shadows, moved further down. */
export const styledBoxShadow = { small: createShadow(10, 20), normal: createShadow(20, 20) };
