/*
 * Draws a small calendar with two rows of four days as an SVG group, which the caller places
 * inside its own drawing.
 */
import { G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/tokens/colors';

const COLUMNS = [3, 10, 17, 24];
const ROWS = [8, 14.5];
/**
 * Goes row by row, so index 5 is the second day of the second row, at x 10 and y 14.5.
 */
const DAYS = ROWS.flatMap((y) => COLUMNS.map((x) => ({ x, y })));
const TICKED_DAY_INDEX = 5;

type CalendarIllustrationProps = {
  /** Position of the upper left corner. */
  x: number;
  y: number;
  /** Ticks all days instead of a single one. */
  isEveryDay?: boolean;
};

/**
 * Coordinates inside the group are relative to its corner, so x and y move the whole calendar.
 */
export const CalendarIllustration = ({ x, y, isEveryDay = false }: CalendarIllustrationProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width="32" height="22" rx="3" fill={colors.white100} stroke={colors.ink100} strokeWidth="1.4" />
    <Path d="M1 5.5h30" stroke={colors.ink100} strokeWidth="1.4" />
    {DAYS.map((day, index) => (
      <G key={`${day.x} ${day.y}`} transform={`translate(${day.x} ${day.y})`}>
        <Rect width="5" height="4.5" rx="1" fill={colors.ink20} />
        {isEveryDay || index === TICKED_DAY_INDEX ? (
          <Path
            d="M.8 2.2l1.4 1.5L4.8.3"
            fill="none"
            stroke={colors.success100}
            strokeWidth="1.4"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : null}
      </G>
    ))}
  </G>
);
