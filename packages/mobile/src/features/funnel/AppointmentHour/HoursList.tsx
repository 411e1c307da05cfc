import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaning } from '@tolvik/common/catalogue/universes';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { type MarkedSlots, setPrimaryAndSecondary } from '@tolvik/common/pros/markedSlots';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NOOP } from '@/data/config/noop';
import { calendarStyles } from '@/ui/calendar/calendarStyles';
import {
  HOUR_MARGIN,
  HOUR_MIN_WIDTH,
  HOURS_LIST_SIDE_MARGIN,
  NUMBER_OF_COLUMNS,
} from '@/ui/calendar/hourGrid';
import type { DayProps } from '../shared/appointment/Day';
import { TimeSlotsLoader } from '../shared/appointment/TimeSlotsLoader';
import { Hour, type HourPress } from './Hour';
import { MultipleDays } from './MultipleDays';

type HoursListProps = AppointmentSelection & {
  onHourPress: (press: HourPress) => void;
  selectedDate: DateTime;
  navigateToAnotherDay?: DayProps['onDayPress'];
  navigateToAppointmentDay?: () => void;
  universe: Universe;
  /** Of the booking that is being changed. */
  previousAppointment: AppointmentSelection | null;
  isLoading: boolean;
  initialMarkedHours: MarkedSlots;
  /** "HH:mm", in the order of the day. */
  availableHours: string[];
  areAllWantedProChoicesExclusive?: boolean;
  shouldShowPreviousPrimary?: boolean;
};

const styles = StyleSheet.create({
  list: { marginHorizontal: HOURS_LIST_SIDE_MARGIN },
  // The outer cells stand in line with the margins of the screen.
  grid: { marginHorizontal: -HOUR_MARGIN },
});

/** Whole points: a fraction too much would send the last cell of each row to the next. */
const getHourWidth = (windowWidth: number) => {
  const margins = 2 * HOURS_LIST_SIDE_MARGIN + (NUMBER_OF_COLUMNS - 1) * 2 * HOUR_MARGIN;
  return Math.max(HOUR_MIN_WIDTH, Math.floor((windowWidth - margins) / NUMBER_OF_COLUMNS));
};

export function HoursList({
  onHourPress,
  selectedDate,
  navigateToAnotherDay = NOOP,
  navigateToAppointmentDay = NOOP,
  universe,
  previousAppointment,
  isLoading,
  initialMarkedHours,
  availableHours,
  primary,
  secondary,
  areAllWantedProChoicesExclusive = false,
  shouldShowPreviousPrimary = true,
}: HoursListProps) {
  const hourWidth = getHourWidth(useWindowDimensions().width);
  if (isLoading) return <TimeSlotsLoader />;

  const isOnDay = (time?: DateTime | null) => Boolean(time?.isSame(selectedDate, 'day'));
  const markedHours = setPrimaryAndSecondary(
    initialMarkedHours,
    isOnDay(primary) ? primary : null,
    secondary.filter(isOnDay),
  );
  const previousPrimary = shouldShowPreviousPrimary ? previousAppointment?.primary : null;
  const previousHour = previousPrimary && isOnDay(previousPrimary) ? formatStandardTime(previousPrimary) : '';

  return (
    <View style={styles.list}>
      {isCleaning(universe) ? null : (
        <MultipleDays
          primary={primary}
          secondary={secondary}
          selectedDate={selectedDate}
          navigateToAnotherDay={navigateToAnotherDay}
          navigateToAppointmentDay={navigateToAppointmentDay}
        />
      )}
      <View style={[calendarStyles.flexRow, styles.grid]}>
        {availableHours.map((time) => {
          const marked = markedHours[time];
          return marked ? (
            <Hour
              key={time}
              time={time}
              width={hourWidth}
              isPrimary={marked.isPrimary}
              isSecondary={marked.isSecondary}
              isPreviousPrimary={time === previousHour}
              isDisabled={areAllWantedProChoicesExclusive && marked.pros.length === 0}
              availablePros={marked.pros}
              nearPros={marked.nearPros}
              surcharge={marked.surcharge}
              onHourPress={onHourPress}
            />
          ) : null;
        })}
      </View>
    </View>
  );
}
