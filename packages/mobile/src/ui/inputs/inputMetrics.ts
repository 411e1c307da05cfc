export const INPUT_HEIGHT = 46;
export const INPUT_MULTILINE_HEIGHT = 80;
/** The frame around the field. */
export const INPUT_BORDER_WIDTH = 3;
export const INPUT_PADDING_HORIZONTAL = 15;
export const INPUT_MARGIN_BOTTOM = 15;
export const INPUT_BORDER_RADIUS = 8;
