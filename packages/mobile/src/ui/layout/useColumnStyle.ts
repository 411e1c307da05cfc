import { useWindowDimensions, type ViewStyle } from 'react-native';

/**
 * For the columns of a row with `flexWrap`: they share the row, and move below each other if one gets less than
 * `minWidth`. The width grows with the text size.
 */
export const useColumnStyle = (minWidth: number): ViewStyle => {
  const { fontScale } = useWindowDimensions();
  // With `flexShrink: 1`, phones ignore the basis of a row's only flexible child, and never wrap the row.
  return { flexGrow: 1, flexShrink: 0, flexBasis: minWidth * fontScale, maxWidth: '100%' };
};
