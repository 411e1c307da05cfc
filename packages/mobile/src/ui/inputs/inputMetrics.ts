export const INPUT_HEIGHT = 46;
/** Of the text area, when it has several lines. */
export const INPUT_MULTILINE_HEIGHT = 80;
/** The frame around the field. */
export const INPUT_BORDER_WIDTH = 3;
export const INPUT_PADDING_HORIZONTAL = 15;
export const INPUT_MARGIN_BOTTOM = 15;
export const INPUT_BORDER_RADIUS = 8;

const LINE_HEIGHT = 20;
const LABEL_HEIGHT = 25;

/** Room for so many lines under the label: iOS takes the number for the most it may show. */
export const getMultilineHeight = (lines = 0) =>
  Math.max(INPUT_MULTILINE_HEIGHT, LABEL_HEIGHT + lines * LINE_HEIGHT);
