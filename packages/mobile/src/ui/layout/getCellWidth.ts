type Grid = {
  /** The width between the margins of the screen. */
  rowWidth: number;
  /** The most cells side by side. */
  columns: number;
  /** The narrowest cell that shows its text on one line. */
  minWidth: number;
  /** The space between two cells. */
  gap: number;
};

/**
 * The width of the cells that fill a row, with fewer columns if enlarged texts need the room. Rounded down: if the
 * widths added up to more than the row, the last cell would wrap to the next row.
 */
export const getCellWidth = ({ rowWidth, columns, minWidth, gap }: Grid) => {
  const fitting = Math.floor((rowWidth + gap) / (minWidth + gap));
  const count = Math.max(1, Math.min(columns, fitting));
  return Math.floor((rowWidth + gap) / count) - gap;
};
