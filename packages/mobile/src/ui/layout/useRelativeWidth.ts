import { useWindowDimensions } from 'react-native';

/**
 * The width of the window relative to the text size: 160 if a phone of 320 points doubles all texts. Below some width,
 * a layout needs fewer columns.
 */
export const useRelativeWidth = () => {
  const { width, fontScale } = useWindowDimensions();
  // Smaller text doesn't count, because pictures, icons and margins keep their size.
  return width / Math.max(fontScale, 1);
};
