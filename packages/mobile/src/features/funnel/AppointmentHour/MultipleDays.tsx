/*
 * Shows a horizontal strip of days for an appointment choice, with a button at the end that leads
 * back to the AppointmentDay screen. The strip is built from the chosen primary and secondary
 * times plus the selected day, which gets a place even if it has no times yet. A press on a day
 * goes to the parent through onDayChange, and the new selectedDate comes back as a prop, so no
 * selection is stored here. When the size of the row's content changes, the strip scrolls to the
 * selected day.
 */
import { getAppointmentsSortedByDay } from '@tolvik/common/bookings/appointmentsByDay';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getDateLabel } from '@tolvik/common/slots/dayLabels';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useMemo, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useMainStackNavigation } from '@/navigation/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Day, type DayProps, getSmallDayWidth } from '../shared/appointment/Day';
import { HOURS_LIST_SIDE_MARGIN } from './hourGrid';

const t = translate('appointment.day');

/** The days with chosen times, and the selected day, in chronological order. */
const getShownDays = ({ primary, secondary }: AppointmentSelection, selectedDate: DateTime) => {
  const chosenDays = getAppointmentsSortedByDay(primary, secondary).map(({ day, slots }) => ({
    day,
    count: slots.length,
  }));
  // The comparison is by day, so a selectedDate with another hour still matches. The list is then
  // returned as it is and relies on the order from getAppointmentsSortedByDay.
  if (chosenDays.some(({ day }) => day.isSame(selectedDate, 'day'))) return chosenDays;
  // With times on Monday and Wednesday and Tuesday selected, Tuesday is appended with count 0 and
  // sorted into the middle. The spread makes a new array, so the sort leaves chosenDays alone.
  return [...chosenDays, { day: selectedDate, count: 0 }].sort(
    (first, second) => first.day.valueOf() - second.day.valueOf(),
  );
};

type MultipleDaysProps = AppointmentSelection & {
  selectedDate: DateTime;
  onDayChange: (day: DateTime) => void;
};

/**
 * Used on both sides of each day. The days container takes it back with a negative margin, so the
 * first day lines up with the side margin of the hours.
 */
const DAY_MARGIN = 5;

// The row extends to the edge of the screen, so that the customer sees that it scrolls.
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: HOURS_LIST_SIDE_MARGIN },
  days: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -DAY_MARGIN },
  day: { paddingVertical: 10, paddingHorizontal: DAY_MARGIN },
});

/** The days with chosen times, and the selected day. */
export function MultipleDays({ primary, secondary, selectedDate, onDayChange }: MultipleDaysProps) {
  const navigation = useMainStackNavigation();
  const days = useMemo(
    () => getShownDays({ primary, secondary }, selectedDate),
    [primary, secondary, selectedDate],
  );
  // Unwraps the object that Day passes, because onDayChange expects only the date.
  const showDay = useCallback<DayProps['onDayPress']>(
    ({ selectedDay }) => onDayChange(selectedDay),
    [onDayChange],
  );
  const row = useRef<ScrollViewInstance>(null);
  const { width, fontScale } = useWindowDimensions();
  // With many days, the selected one may be outside the visible part: scroll to it.
  const showSelectedDay = () => {
    // The width of a whole cell: the day itself, which depends on the font scale, and its padding
    // on both sides. It has to follow the day style, or the error grows with each cell.
    const dayWidth = getSmallDayWidth(fontScale) + 2 * DAY_MARGIN;
    // It finds a match because getShownDays puts the selected day in the list.
    const rank = days.findIndex(({ day }) => day.isSame(selectedDate, 'day'));
    // Half a cell aims at the middle of the day, and half the window brings it near the centre of
    // the screen. With cells of 80, rank 4 and a window of 400: 20 + 4.5 * 80 - 200 = 180.
    row.current?.scrollTo({
      x: HOURS_LIST_SIDE_MARGIN + (rank + 0.5) * dayWidth - width / 2,
      animated: false,
    });
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
      onContentSizeChange={showSelectedDay}
    >
      <View style={styles.days}>
        {days.map(({ day, count }) => {
          const [title, subtitle] = getDateLabel(day);
          return (
            <View key={formatStandardDate(day)} style={styles.day}>
              <Day
                isSmall
                day={day}
                title={title}
                subtitle={subtitle}
                isSelected={day.isSame(selectedDate, 'day')}
                count={count}
                onDayPress={showDay}
              />
            </View>
          );
        })}
        <IconButton
          iconName="more"
          label={t('.add_a11y')}
          // AppointmentDay is already in the stack: go back to it instead of opening it again.
          onPress={() => navigation.navigate('AppointmentDay', undefined, { pop: true })}
        />
      </View>
    </ScrollView>
  );
}
