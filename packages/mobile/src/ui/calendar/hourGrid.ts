/** The grid of hours under a day: four cells and their margins fill the width between the side margins. */
export const HOURS_LIST_SIDE_MARGIN = 20;
export const NUMBER_OF_COLUMNS = 4;
export const HOUR_MIN_WIDTH = 60;
export const HOUR_HEIGHT = 50;
export const HOUR_MARGIN = 5;
