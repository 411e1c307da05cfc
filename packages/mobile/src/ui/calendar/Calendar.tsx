import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import MonthCalendar from 'react-native-calendars/src/calendar';
import XDate from 'xdate';
import { colors } from '@/ui/tokens/colors';
import { CalendarDay } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';
import { SelectableDaysContext } from './SelectableDaysContext';
import { theme } from './theme';

const MONDAY = 1;

const t = translate('components.calendar');

type Marking = { isPrimary?: boolean; isSecondary?: boolean };

/** The keys are days ("YYYY-MM-DD"). */
type MarkedDates = Record<string, Marking>;

const getDateColor = ({ isPrimary, isSecondary }: Marking) => {
  if (isPrimary) return colors.primary100;
  return isSecondary ? colors.primary20 : undefined;
};

/** Custom styles also override the colours of today and of disabled days. */
const toCustomMarkings = (markedDates: MarkedDates) =>
  Object.fromEntries(
    Object.entries(markedDates).map(([day, marking]) => [
      day,
      {
        accessibilityLabel: marking.isPrimary ? t('.selected_day') : undefined,
        customStyles: {
          container: { backgroundColor: getDateColor(marking) },
          text: { color: marking.isPrimary ? colors.white100 : colors.ink100 },
        },
      },
    ]),
  );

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
