import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('appointment');

const styles = StyleSheet.create({ day: { marginVertical: 15 } });

const getDayName = (date: DateTime) => {
  const now = localDateTime();
  if (date.isSame(now, 'day')) return t('.today');
  const { WEEKDAY_DAY_MONTH, DAY_MONTH_YEAR_SHORT } = FORMATS.DATE;
  return capitalize(formatDate(date, date.isSame(now, 'year') ? WEEKDAY_DAY_MONTH : DAY_MONTH_YEAR_SHORT));
};

/** Heading above the first message of a day. */
export const Day = ({ date }: { date: DateTime }) => (
  <Text.SMBold centered color={colors.ink50} style={styles.day}>
    {getDayName(date)}
  </Text.SMBold>
);
