/*
 * Lays out the slots of one day as a wrapping grid of Hour cells and works out the state of each.
 * The chosen and previous times are turned into the same time strings that key the slots, and each
 * cell then compares its key with them. Presses go straight through to the parent, which owns the
 * selection.
 */
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { MarkedSlots } from '@tolvik/common/slots/markedSlots';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getCellWidth } from '@/ui/layout/getCellWidth';
import { Hour, type HourPress } from './Hour';
import {
  HOUR_FRAME_WIDTH,
  HOUR_MARGIN,
  HOUR_MIN_WIDTH,
  HOUR_TEXT_WIDTH,
  HOURS_LIST_SIDE_MARGIN,
  NUMBER_OF_COLUMNS,
} from './hourGrid';

type HoursListProps = AppointmentSelection & {
  onHourPress: (press: HourPress) => void;
  date: DateTime;
  /** The time of the booking that is being changed. It can't be chosen again. */
  previousPrimary?: DateTime | null;
  hours: MarkedSlots;
  areAllWantedProChoicesExclusive: boolean;
};

// The outer cells line up with the margins of the screen.
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: HOURS_LIST_SIDE_MARGIN - HOUR_MARGIN },
});

/**
 * The minimum width grows with the font scale, so enlarged times still fit between the two frame
 * edges. The gap is twice the margin because two neighbouring cells each bring their own.
 */
const getHourWidth = (windowWidth: number, fontScale: number) =>
  getCellWidth({
    rowWidth: windowWidth - 2 * HOURS_LIST_SIDE_MARGIN,
    columns: NUMBER_OF_COLUMNS,
    minWidth: Math.max(HOUR_MIN_WIDTH, HOUR_TEXT_WIDTH * fontScale + 2 * HOUR_FRAME_WIDTH),
    gap: 2 * HOUR_MARGIN,
  });

/** The hours of one day, and which of them are chosen. */
export function HoursList({
  onHourPress,
  date,
  previousPrimary,
  hours,
  primary,
  secondary,
  areAllWantedProChoicesExclusive,
}: HoursListProps) {
  const { width, fontScale } = useWindowDimensions();
  const hourWidth = getHourWidth(width, fontScale);
  // Times on another day become undefined. If the preferred time is Tuesday 10:00 and Wednesday is
  // shown, the 10:00 cell isn't marked; without the day check it would be.
  const getHour = (time?: DateTime | null) =>
    time?.isSame(date, 'day') ? formatStandardTime(time) : undefined;
  const primaryHour = getHour(primary);
  // May contain undefined for alternatives on other days. That matches no cell, as the keys are
  // strings.
  const secondaryHours = secondary.map(getHour);
  const previousHour = getHour(previousPrimary);

  // The cells follow the insertion order of `hours`, since keys such as "09:00" aren't integer
  // keys that JavaScript would sort first. Nothing is sorted here, so the slots must be added in
  // the order of the day.
  return (
    <View style={styles.grid}>
      {Object.entries(hours).map(([time, { pros, nearPros, surcharge }]) => {
        const isPrimary = time === primaryHour;
        const isSecondary = secondaryHours.includes(time);
        // A chosen hour can always be deselected. The customer may have chosen the pro after it.
        const needsOtherPros =
          areAllWantedProChoicesExclusive && pros.length === 0 && !isPrimary && !isSecondary;
        return (
          <Hour
            key={time}
            time={time}
            width={hourWidth}
            isPrimary={isPrimary}
            isSecondary={isSecondary}
            isPreviousPrimary={time === previousHour}
            isDisabled={needsOtherPros}
            availablePros={pros}
            nearPros={nearPros}
            surcharge={surcharge}
            onHourPress={onHourPress}
          />
        );
      })}
    </View>
  );
}
