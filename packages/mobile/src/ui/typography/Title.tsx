import { StyleSheet } from 'react-native';
import { createTextVariant } from './createTextVariant';
import type { StandardTextProps } from './StandardText';

export const TITLE_FONT_SIZE_SM = 16;
export const TITLE_FONT_SIZE_MD = 20;
export const TITLE_FONT_SIZE_LG = 26;

/** Customers who enlarge text need it less for headings, which would then fill the screen. */
const MAX_SCALE = 1.5;

const MD = createTextVariant(
  { fontSize: TITLE_FONT_SIZE_MD, lineHeight: 23, fontWeight: 'extraBold' },
  MAX_SCALE,
);

const XL = createTextVariant({ fontSize: 38, lineHeight: 35.3, fontWeight: 'black' }, MAX_SCALE);

const styles = StyleSheet.create({
  // The line height is too small for letters such as "p": without padding, Android cuts off their lower part. The margin
  // keeps what follows in its place.
  xl: { paddingBottom: 6, marginBottom: -6 },
});

/** The type scale of headings. */
export const Title = Object.assign(MD, {
  SM: createTextVariant({ fontSize: TITLE_FONT_SIZE_SM, lineHeight: 19, fontWeight: 'bold' }),
  MD,
  LG: createTextVariant({ fontSize: TITLE_FONT_SIZE_LG, lineHeight: 30.5, fontWeight: 'black' }, MAX_SCALE),
  XL: ({ style, ...props }: StandardTextProps) => <XL {...props} style={[styles.xl, style]} />,
  XXL: createTextVariant({ fontSize: 48, lineHeight: 49.9, fontWeight: 'black' }, MAX_SCALE),
});
