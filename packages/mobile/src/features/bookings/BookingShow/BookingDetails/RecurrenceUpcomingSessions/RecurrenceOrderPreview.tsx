import type { RecurrenceOrder } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';
import { formatPriceBeforeAndAfterTax } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { RecurrenceOrderCalendarDate } from './RecurrenceOrderCalendarDate';
import { rowStyles } from './rowStyles';

type RecurrenceOrderPreviewProps = {
  recurrenceOrder: RecurrenceOrder;
  onPress: (publicId: string) => void;
};

const styles = StyleSheet.create({
  when: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 3 },
  duration: { flexDirection: 'row', alignItems: 'center' },
});

export function RecurrenceOrderPreview({ recurrenceOrder, onPress }: RecurrenceOrderPreviewProps) {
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
