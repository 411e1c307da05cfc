/** The grid of hours under a day: up to four cells and their margins fill the width between the side margins. */
export const HOURS_LIST_SIDE_MARGIN = 20;
export const NUMBER_OF_COLUMNS = 4;
export const HOUR_MIN_WIDTH = 60;
export const HOUR_HEIGHT = 50;
export const HOUR_FRAME_WIDTH = 3;
/** The width of the widest hour, or of its surcharge. */
export const HOUR_TEXT_WIDTH = 42;
export const HOUR_MARGIN = 5;
