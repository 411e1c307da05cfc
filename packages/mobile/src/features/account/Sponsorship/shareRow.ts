import { StyleSheet } from 'react-native';

/** Width and height of a pro's photo. */
export const PRO_PICTURE_SIZE = 58;

/** Enough for the longest word of the text, "prestations". */
export const SHARE_TEXT_MIN_WIDTH = 85;

/** A row with a picture, a text and a share button, which moves to a second line if the text is enlarged. */
export const shareRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', padding: 15, gap: 15 },
  text: { gap: 3 },
  button: { marginLeft: 'auto' },
});
