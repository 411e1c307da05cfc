import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { fontMaker } from './fonts';

const regularFont = fontMaker({ family: 'WorkSans' });

/** Styles for short descriptions in HTML, by tag. */
export const htmlViewStyle = StyleSheet.create({
  p: { ...regularFont, color: colors.ink100, fontSize: 15, paddingVertical: 0, marginBottom: 5 },
  li: { ...regularFont, color: colors.ink100, fontSize: 15 },
  ul: { marginBottom: 10, paddingVertical: 0 },
  b: { ...regularFont, paddingTop: 10 },
});
