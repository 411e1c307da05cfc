/*
 * Renders one session of a regular cleaning as a pressable row, with a calendar tile on the left
 * and weekday, time, duration and price on the right. Everything shown is derived from one
 * `RecurrenceOrder`, and the row keeps no state of its own. A press hands the public id of the
 * session to `onPress`, and the caller decides what follows. `rowStyles` is exported so that other
 * rows of the list can line up with this one.
 */
import type { RecurrenceOrder } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';
import { formatPriceBeforeAndAfterTax } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon } from '@/ui/icons/Icon';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const BOOKING_INFOS_RECURRENCE_CARD_SIZE = 60;
/**
 * Takes effect on the gradient only together with the tile's hidden overflow; without the
 * clipping, the month strip would cover the round corners at the top.
 */
const BOOKING_INFOS_RECURRENCE_CARD_BORDER_RADIUS = 8;
/** The texts must fit into the tile. */
const MAX_SCALE = 1.2;

/** Every row begins with a square tile. */
export const rowStyles = StyleSheet.create({
  row: { paddingVertical: 15, paddingHorizontal: 0 },
  tile: {
    width: BOOKING_INFOS_RECURRENCE_CARD_SIZE,
    height: BOOKING_INFOS_RECURRENCE_CARD_SIZE,
    borderRadius: BOOKING_INFOS_RECURRENCE_CARD_BORDER_RADIUS,
    overflow: 'hidden',
  },
  text: { flex: 1, marginLeft: 15 },
});

/**
 * `when` may wrap. The hourglass and the duration have a row of their own, so they move to the
 * next line together.
 */
const styles = StyleSheet.create({
  when: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 3 },
  duration: { flexDirection: 'row', alignItems: 'center' },
  leaf: { backgroundColor: colors.ink10 },
  month: { paddingVertical: 3 },
  day: { flex: 1, justifyContent: 'center' },
});

type RecurrenceOrderProps = { recurrenceOrder: RecurrenceOrder };

/** Looks like a page of a tear-off calendar. */
const RecurrenceOrderCalendarDate = ({ recurrenceOrder: { appointment } }: RecurrenceOrderProps) => (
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

type RecurrenceOrderPreviewProps = RecurrenceOrderProps & { onPress: (publicId: string) => void };

/**
 * For example, an appointment at 2026-08-01 09:00:00 with a duration of 150 and the prices 5000
 * and 2500 gives in English "AUG" and "01" in the tile, then "Saturday at 09:00 · 2h30" and
 * "€25.00 (€50.00 before tax credit)".
 */
export function RecurrenceOrderPreview({ recurrenceOrder, onPress }: RecurrenceOrderPreviewProps) {
  // Up to a font scale of 1, the price is cut after one line. Above it the limit is lifted, so
  // enlarged text wraps and doesn't lose its end.
  const { fontScale } = useWindowDimensions();
  const { public_id: publicId, appointment, duration } = recurrenceOrder;
  return (
    <NavigationItem onPress={() => onPress(publicId)} style={rowStyles.row}>
      <RecurrenceOrderCalendarDate recurrenceOrder={recurrenceOrder} />
      <View style={rowStyles.text}>
        <View style={styles.when}>
          <Text.MDBold>
            {`${capitalize(formatDate(appointment, FORMATS.DATETIME.WEEKDAY_AT_TIME))} · `}
          </Text.MDBold>
          <View style={styles.duration}>
            <Icon name="hourglass-filled-top" size={15} color={colors.ink50} />
            <Text.MDBold color={colors.ink50}>{` ${formatDuration(duration)}`}</Text.MDBold>
          </View>
        </View>
        <Text.SM numberOfLines={fontScale > 1 ? undefined : 1}>
          {formatPriceBeforeAndAfterTax({
            totalPrice: recurrenceOrder.total_price,
            totalPriceAfterTax: recurrenceOrder.total_price_after_itc,
          })}
        </Text.SM>
      </View>
    </NavigationItem>
  );
}
