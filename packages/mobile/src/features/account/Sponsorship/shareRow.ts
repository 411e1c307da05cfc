import { StyleSheet } from 'react-native';

/** The side of a pro's photo. */
export const PRO_PICTURE_SIZE = 58;

/** A picture, what it shows, and the button that shares it. */
export const shareRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 15, gap: 15 },
  middle: { flex: 1, gap: 3 },
});
