import { Platform, StyleSheet } from 'react-native';
import { fontMaker } from '@/ui/tokens/fonts';

export const textStyles = StyleSheet.create({
  // For Android only: in browsers, it would move nested texts down.
  default: Platform.OS === 'android' ? { textAlignVertical: 'center' } : {},
  centered: { textAlign: 'center' },
  strikedOut: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  underlined: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
});

export const getDefaultTextStyle = (font?: Partial<Parameters<typeof fontMaker>[0]>) => ({
  ...fontMaker({ family: 'WorkSans', ...font }),
  ...textStyles.default,
});
