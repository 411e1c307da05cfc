import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { type MarkedSlots, setPrimaryAndSecondary } from '@tolvik/common/slots/markedSlots';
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
  initialMarkedHours: MarkedSlots;
  /** "HH:mm", in chronological order. */
  availableHours: string[];
  areAllWantedProChoicesExclusive: boolean;
};

// The outer cells line up with the margins of the screen.
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: HOURS_LIST_SIDE_MARGIN - HOUR_MARGIN },
});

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
  initialMarkedHours,
  availableHours,
  primary,
  secondary,
  areAllWantedProChoicesExclusive,
}: HoursListProps) {
  const { width, fontScale } = useWindowDimensions();
  const hourWidth = getHourWidth(width, fontScale);
  const isOnDay = (time?: DateTime | null) => Boolean(time?.isSame(date, 'day'));
  const markedHours = setPrimaryAndSecondary(
    initialMarkedHours,
    isOnDay(primary) ? primary : null,
    secondary.filter(isOnDay),
  );
  const previousHour = previousPrimary && isOnDay(previousPrimary) ? formatStandardTime(previousPrimary) : '';

  return (
    <View style={styles.grid}>
      {availableHours.map((time) => {
        const marked = markedHours[time];
        if (!marked) return null;
        const { isPrimary, isSecondary, pros } = marked;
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
            nearPros={marked.nearPros}
            surcharge={marked.surcharge}
            onHourPress={onHourPress}
          />
        );
      })}
    </View>
  );
}
