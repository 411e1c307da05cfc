import { StyleSheet } from 'react-native';

/** Width and height of a pro's photo. */
export const PRO_PICTURE_SIZE = 58;

/** A row with a picture, a text and a share button. */
export const shareRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 15, gap: 15 },
  middle: { flex: 1, gap: 3 },
});
