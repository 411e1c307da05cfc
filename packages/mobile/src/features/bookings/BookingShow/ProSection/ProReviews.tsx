import type { ProReview as Review } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatRating } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { RateStars } from '@/ui/cards/RateStars';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { ReadMore } from '../../pro/ReadMore';

const t = translate('screens.booking_infos.pro.reviews');

const styles = StyleSheet.create({
  list: { alignItems: 'flex-start', gap: 20 },
  review: { gap: 5 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
});

export const MAXIMUM_RATE = 5;

/** A review by a previous customer. */
const ProReview = ({ review }: { review: Review }) => {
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

export const ProReviews = ({ reviews, onHide }: { reviews: Review[]; onHide: () => void }) => (
  <View style={styles.list}>
    {reviews.map((review) => (
      <ProReview key={review.id} review={review} />
    ))}
    <TextButton onPress={onHide}>{t('.hide_button')}</TextButton>
  </View>
);
