import { useWindowDimensions } from 'react-native';

/** Long labels have only one line, so they grow less than other texts. */
export const LABEL_MAX_SCALE = 1.5;

/** How much the phone enlarges the labels of fields. */
export const useLabelScale = () => {
  const { fontScale } = useWindowDimensions();
  return Math.min(Math.max(fontScale, 1), LABEL_MAX_SCALE);
};
