/*
 * Draws a square tile with the short month in capitals on a gradient strip and the day centred
 * below it. Size and rounded corners come from `rowStyles.tile`, whose hidden overflow also clips
 * the gradient at the corners. The day fills the height that the month leaves.
 */
import type { RecurrenceOrder } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { rowStyles } from './rowStyles';

const styles = StyleSheet.create({
  leaf: { backgroundColor: colors.ink10 },
  month: { paddingVertical: 3 },
  day: { flex: 1, justifyContent: 'center' },
});

/** The tile has a fixed size. */
const MAX_SCALE = 1.2;

/** Looks like a page of a tear-off calendar. */
export const RecurrenceOrderCalendarDate = ({
  recurrenceOrder: { appointment },
}: {
  /**
   * Just the appointment is needed, so an object with this one field is enough.
   */
  recurrenceOrder: Pick<RecurrenceOrder, 'appointment'>;
}) => (
  <View style={[rowStyles.tile, styles.leaf]}>
    <Gradient style={styles.month}>
      <Text.SMBold centered maxFontSizeMultiplier={MAX_SCALE} color={colors.white100}>
        {formatDate(appointment, FORMATS.DATE.MONTH_SHORT).toUpperCase()}
      </Text.SMBold>
    </Gradient>
    <View style={styles.day}>
      <Title centered maxFontSizeMultiplier={MAX_SCALE}>
        {formatDate(appointment, FORMATS.DATE.DAY_SHORT)}
      </Title>
    </View>
  </View>
);
