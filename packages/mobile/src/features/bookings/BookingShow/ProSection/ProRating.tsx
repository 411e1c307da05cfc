import type { BookedPro } from '@tolvik/common/bookings/types';
import { formatRating } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { classifyPro } from './classifyPro';
import { MAXIMUM_RATE } from './ProReviews';

const t = translate('screens.booking_infos.pro');

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
});

const Star = () => <Icon name="rating-full" size={15} color={colors.yellow100} />;

/** The rating of a good pro. Other pros show their number of sessions, or "New talent". */
export const ProRating = ({ pro }: { pro: BookedPro }) => {
  const { isGood, isNewTalent, hasEnoughSessions } = classifyPro(pro);
  const { average_rating, orders_delivered_count: ordersCount } = pro;
  if (isGood) {
    return (
      <View style={styles.line}>
        <Star />
        <Text>{`**${formatRating(average_rating)}**/${MAXIMUM_RATE}`}</Text>
        {hasEnoughSessions ? <Text.SM>{t('.orders_done.default', { ordersCount })}</Text.SM> : null}
      </View>
    );
  }
  if (!isNewTalent) return <Text.SM>{t('.orders_done.average_pro', { ordersCount })}</Text.SM>;
  return (
    <View style={styles.line}>
      <Star />
      <Text.MDBold color={colors.yellow100}>{t('.new_talent')}</Text.MDBold>
    </View>
  );
};
