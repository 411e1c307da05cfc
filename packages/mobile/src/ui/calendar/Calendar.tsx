import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import MonthCalendar from 'react-native-calendars/src/calendar';
import XDate from 'xdate';
import { CalendarDay } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';
import { type MarkedDates, toCustomMarkings } from './markings';
import { SelectableDaysContext } from './SelectableDaysContext';
import { theme } from './theme';

type CalendarProps = {
  /** The first and the last day that can be chosen. */
  minDate: DateTime;
  maxDate: DateTime;
  markedDates: MarkedDates;
  /** Called with the start of the day in the time zone of the country. */
  onDayPress: (day: DateTime) => void;
  /** The calendar opens at the month of this day ("YYYY-MM-DD"), by default that of `minDate`. */
  current?: string;
};

const MONDAY = 1;

// The calendar library marks today in the time zone of the phone. Mark today in the country of the booking instead.
XDate.today = () => new XDate(formatStandardDate(localDateTime()));

export const Calendar = memo(function Calendar({
  minDate,
  maxDate,
  markedDates,
  onDayPress,
  current = formatStandardDate(minDate),
}: CalendarProps) {
  const first = formatStandardDate(minDate);
  const last = formatStandardDate(maxDate);
  return (
    <View>
      <SelectableDaysContext value={useMemo(() => ({ first, last }), [first, last])}>
        <MonthCalendar
          testID="native.calendar"
          markingType="custom"
          theme={theme}
          markedDates={toCustomMarkings(markedDates)}
          firstDay={MONDAY}
          minDate={first}
          maxDate={last}
          current={current}
          customHeader={CalendarHeader}
          dayComponent={CalendarDay}
          onDayPress={({ dateString }) => onDayPress(localDateTime(dateString))}
        />
      </SelectableDaysContext>
    </View>
  );
});
