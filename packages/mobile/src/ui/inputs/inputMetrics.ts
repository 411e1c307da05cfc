export const INPUT_HEIGHT = 46;
/** The minimum height of a field with several lines. */
export const INPUT_MULTILINE_HEIGHT = 80;
/** The frame around the field. */
export const INPUT_BORDER_WIDTH = 3;
export const INPUT_PADDING_HORIZONTAL = 15;
export const INPUT_MARGIN_BOTTOM = 15;
export const INPUT_BORDER_RADIUS = 8;

/** The label takes the place of the text until the field has the focus or a value. Then it moves above the text. */
export const RESTING_LABEL = { fontSize: 15, paddingTop: 8 };
export const ACTIVE_LABEL = { fontSize: 10, paddingTop: 0 };
export const LABEL_ANIMATION_MS = 200;

const LINE_HEIGHT = 20;
/** The height of the label and of the padding around the text. */
const ABOVE_AND_BELOW_TEXT = 25;

/** The minimum height for this number of lines. Needed because `numberOfLines` is only a maximum on iOS. */
export const getMultilineHeight = (lines = 0) =>
  Math.max(INPUT_MULTILINE_HEIGHT, ABOVE_AND_BELOW_TEXT + lines * LINE_HEIGHT);
