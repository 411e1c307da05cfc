import { translate } from '@tolvik/common/texts/translate';
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import XDate from 'xdate';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { SelectableDaysContext } from './SelectableDaysContext';
import { theme } from './theme';

type CalendarHeaderProps = {
  /** A date object of the calendar library. */
  month: { toString: (pattern: string) => string };
  /** A negative `count` goes back. */
  addMonth: (count: number) => void;
};

const ARROW_SIZE = 25;

const t = translate('components.calendar');

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    height: ARROW_SIZE,
    minWidth: ARROW_SIZE,
    borderRadius: ARROW_SIZE / 2,
    backgroundColor: colors.primary100,
  },
  dimmed: { opacity: 0.3 },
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
  const [sunday, ...others] = XDate.locales[XDate.defaultLocale].dayNamesShort;
  return [...others, sunday];
};

type ArrowProps = { direction: 'left' | 'right'; label: string; isDisabled: boolean; onPress: () => void };

const Arrow = ({ direction, label, isDisabled, onPress }: ArrowProps) => (
  <Press
    role="button"
    aria-label={label}
    disabled={isDisabled}
    feedbackMode="reduceOpacity"
    hitSlop={getHitSlop(ARROW_SIZE)}
    onPress={onPress}
    style={[styles.arrow, isDisabled && styles.dimmed]}
  >
    <Icon name={`arrow-${direction}`} size={18} color={colors.white100} />
  </Press>
);

/** Replaces the header of the calendar library: its arrows have no labels, and its role in browsers is "slider". */
export const CalendarHeader = ({ month, addMonth }: CalendarHeaderProps) => {
  const { first, last } = use(SelectableDaysContext);
  const shownMonth = month.toString('yyyy-MM');
  return (
    <View>
      <View style={styles.title}>
        <Arrow
          direction="left"
          label={t('.previous_month')}
          isDisabled={first.slice(0, 7) >= shownMonth}
          onPress={() => addMonth(-1)}
        />
        <Text role="heading" maxFontSizeMultiplier={1.5} style={styles.month}>
          {month.toString('MMMM yyyy')}
        </Text>
        <Arrow
          direction="right"
          label={t('.next_month')}
          isDisabled={last.slice(0, 7) <= shownMonth}
          onPress={() => addMonth(1)}
        />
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
};
