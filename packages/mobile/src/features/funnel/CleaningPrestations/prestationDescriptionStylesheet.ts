import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';

const text = {
  ...fontMaker({ family: 'WorkSans' }),
  color: colors.ink100,
  fontSize: 13,
  lineHeight: 16.9,
  marginVertical: 0,
};

/** Styles for the HTML tags in the description of a cleaning. */
export const prestationDescriptionStylesheet = StyleSheet.create({ p: text, li: text, ul: {} });
