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
    // A browser blurs over twice the radius that iOS is given.
    default: { boxShadow: `0px ${height}px ${radius * 2}px ${withOpacity(colors.ink120, OPACITY)}` },
  });

export const boxShadow = { small: createShadow(10, 2), normal: createShadow(20, 2) };

/** The same shadows, thrown further down. */
export const styledBoxShadow = { small: createShadow(10, 20), normal: createShadow(20, 20) };
