import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, Text, View } from 'react-native';
import LocaleConfig from 'xdate';
import { CalendarArrow } from './CalendarArrow';
import { theme } from './theme';

type CalendarHeaderProps = {
  /** A date object of the calendar library. */
  month: { toString: (pattern: string) => string };
  /** A negative `count` goes back. */
  addMonth: (count: number) => void;
};

const t = translate('components.calendar');

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  month: {
    margin: 10,
    color: theme.monthTextColor,
    fontFamily: theme.textMonthFontFamily,
    fontSize: theme.textMonthFontSize,
    fontWeight: theme.textMonthFontWeight,
  },
  week: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 7 },
  day: {
    width: 32,
    marginTop: 2,
    marginBottom: 7,
    textAlign: 'center',
    color: theme.textSectionTitleColor,
    fontFamily: theme.textDayHeaderFontFamily,
    fontSize: theme.textDayHeaderFontSize,
    fontWeight: theme.textDayHeaderFontWeight,
  },
});

const getWeekDays = (): string[] => {
  const [sunday, ...others] = LocaleConfig.locales[LocaleConfig.defaultLocale].dayNamesShort;
  return [...others, sunday];
};

/** Replaces the header of the calendar library: its arrows have no labels, and its role in browsers is "slider". */
export const CalendarHeader = ({ month, addMonth }: CalendarHeaderProps) => (
  <View>
    <View style={styles.title}>
      <CalendarArrow direction="left" label={t('.previous_month')} onPress={() => addMonth(-1)} />
      <Text role="heading" maxFontSizeMultiplier={1.5} style={styles.month}>
        {month.toString('MMMM yyyy')}
      </Text>
      <CalendarArrow direction="right" label={t('.next_month')} onPress={() => addMonth(1)} />
    </View>
    {/* Hidden from screen readers: the label of each day contains its weekday. */}
    <View aria-hidden style={styles.week}>
      {getWeekDays().map((day) => (
        <Text key={day} maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.day}>
          {day}
        </Text>
      ))}
    </View>
  </View>
);
