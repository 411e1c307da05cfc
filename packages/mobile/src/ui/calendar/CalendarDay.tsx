import { use } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { DayProps } from 'react-native-calendars/src/calendar/day';
import type { DateData } from 'react-native-calendars/src/types';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { SelectableDaysContext } from './SelectableDaysContext';
import { theme } from './theme';

const SIZE = 32;

const styles = StyleSheet.create({
  day: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  number: {
    color: theme.dayTextColor,
    fontFamily: theme.textDayFontFamily,
    fontSize: theme.textDayFontSize,
    fontWeight: theme.textDayFontWeight,
  },
  today: { color: theme.todayTextColor },
  disabled: { color: theme.textDisabledColor },
});

type CalendarDayProps = Omit<DayProps, 'date'> & { date?: DateData };

/** Replaces the day of the calendar library, which ignores touches beside its small circle. */
export const CalendarDay = ({
  date,
  state,
  marking,
  onPress,
  accessibilityLabel,
  testID,
  children,
}: CalendarDayProps) => {
  const { first, last } = use(SelectableDaysContext);
  // The library gives today the state "today" even if it can't be chosen.
  const isOutOfRange = date && (date.dateString < first || date.dateString > last);
  const isDisabled = state === 'disabled' || isOutOfRange;
  return (
    <Press
      role={isDisabled ? undefined : 'button'}
      // Also skips the visible days of the previous and next month: they can have the focus in their own month.
      tabIndex={isDisabled ? -1 : 0}
      aria-label={accessibilityLabel}
      aria-disabled={isOutOfRange}
      feedbackMode="reduceOpacity"
      hitSlop={getHitSlop(SIZE)}
      onPress={() => onPress?.(date)}
      style={[styles.day, marking?.customStyles?.container]}
      testID={testID}
    >
      <Text
        // More would not fit into the circle.
        maxFontSizeMultiplier={1.4}
        style={[
          styles.number,
          state === 'today' && styles.today,
          isDisabled && styles.disabled,
          marking?.customStyles?.text,
        ]}
      >
        {children}
      </Text>
    </Press>
  );
};
