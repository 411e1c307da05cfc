import { Platform, StyleSheet } from 'react-native';
import {
  INPUT_BORDER_RADIUS,
  INPUT_BORDER_WIDTH,
  INPUT_HEIGHT,
  INPUT_MARGIN_BOTTOM,
  INPUT_PADDING_HORIZONTAL,
} from './inputMetrics';

const FIELD_RADIUS = INPUT_BORDER_RADIUS - INPUT_BORDER_WIDTH;

/** The room for the label above the text. */
export const LABEL_HEIGHT = Platform.select({ android: 15, default: 20 });

export const inputStyles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  margin: { marginBottom: INPUT_MARGIN_BOTTOM },
  frame: { padding: INPUT_BORDER_WIDTH, borderRadius: INPUT_BORDER_RADIUS },
  field: { flexDirection: 'row', alignItems: 'center', borderRadius: FIELD_RADIUS },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  textArea: { flex: 1 },
  textInput: {
    minHeight: INPUT_HEIGHT - 2 * INPUT_BORDER_WIDTH,
    paddingHorizontal: INPUT_PADDING_HORIZONTAL,
    paddingTop: Platform.select({ android: 0, default: 8 }),
    paddingBottom: Platform.select({ android: 0, default: 5 }),
    // The frame shows the focus instead of an outline.
    ...Platform.select({ web: { outlineStyle: 'solid', outlineWidth: 0 } }),
  },
  icon: { marginRight: 15 },
});
