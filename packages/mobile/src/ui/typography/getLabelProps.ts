import { Platform } from 'react-native';

/** Screen readers say the label in place of the text. Browsers ignore the label of a text without a role. */
export const getLabelProps = (label: string) => ({
  'aria-label': label,
  role: Platform.OS === 'web' ? ('img' as const) : undefined,
});
