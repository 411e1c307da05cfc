import type { ProReview as Review } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatRating } from '@tolvik/common/format/quantities';
import { StyleSheet, View } from 'react-native';
import { RateStars } from '@/ui/cards/rating/RateStars';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { ReadMore } from '../../pro/ReadMore';

export const MAXIMUM_RATE = 5;

const styles = StyleSheet.create({
  review: { gap: 5 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
});

/** A review by a previous customer. */
export const ProReview = ({ review }: { review: Review }) => {
  const { pro_rate, pro_comment, created_at, order } = review;
  return (
    <View style={styles.review}>
      <View style={styles.line}>
        <RateStars rate={pro_rate} max={MAXIMUM_RATE} size={10} color={colors.yellow100} />
        <Text.SM>{formatRating(pro_rate, MAXIMUM_RATE)}</Text.SM>
        <Text.SM aria-hidden>•</Text.SM>
        <Text.SM>{`${order.user.first_name}, ${localDateTime(created_at).fromNow()}`}</Text.SM>
      </View>
      <Text.SMBold numberOfLines={3}>{order.prestations_humanized}</Text.SMBold>
      {pro_comment ? <ReadMore text={pro_comment} /> : null}
    </View>
  );
};
