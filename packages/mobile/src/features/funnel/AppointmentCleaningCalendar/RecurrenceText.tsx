import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getLabelProps } from '@/ui/typography/getLabelProps';
import { Text } from '@/ui/typography/Text';
import { getRecurrenceText } from './getRecurrenceText';

const t = translate('screens.cleaning_appointment_calendar');

const NO_BREAK_SPACE = '\u00a0';

type RecurrenceTextProps = {
  weeklyRecurrence: number | null;
  previousDay?: DateTime | null;
  firstDay: DateTime;
  isModification: boolean;
  shouldUpdateAllOccurrences: boolean;
};

const styles = StyleSheet.create({ block: { marginVertical: 10, marginHorizontal: 20 } });

const Change = ({ previous, current }: { previous?: string; current: string }) => (
  <>
    {previous ? (
      <>
        <Text.MDBold strikedOut>{previous}</Text.MDBold>
        {NO_BREAK_SPACE}
      </>
    ) : null}
    <Text.MDBold>{current}</Text.MDBold>
  </>
);

/** Explains below the calendar when the following sessions take place. */
export function RecurrenceText({
  weeklyRecurrence,
  previousDay,
  firstDay,
  isModification,
  shouldUpdateAllOccurrences,
}: RecurrenceTextProps) {
  const isOneSession = isModification && !shouldUpdateAllOccurrences;
  const { introduction, date, rhythm } = getRecurrenceText({
    weeklyRecurrence: isOneSession ? 0 : weeklyRecurrence,
    previousDay,
    firstDay,
  });
  const isMoved = date.previous !== undefined;
  return (
    <View style={styles.block}>
      <Text
        centered
        {...(isMoved && getLabelProps(introduction + t('components.struck_out_text.instead_of_date', date)))}
      >
        {introduction}
        <Change {...date} />
        {rhythm ? ',' : null}
      </Text>
      {rhythm ? (
        <>
          <Text
            centered
            // The previous date is enough: screen readers need not say the previous weekday, too.
            {...(isMoved && getLabelProps(`${rhythm.lead} ${rhythm.weekday.current}${rhythm.closing}`))}
          >
            {rhythm.lead}
            {NO_BREAK_SPACE}
            <Change {...rhythm.weekday} />
            {rhythm.closing}
          </Text>
          <Text centered>{t('.dates')}</Text>
        </>
      ) : null}
    </View>
  );
}
