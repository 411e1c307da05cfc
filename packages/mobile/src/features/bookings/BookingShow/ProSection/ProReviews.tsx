import type { ProReview as Review } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { ProReview } from './ProReview';

const t = translate('screens.booking_infos.pro.reviews');

const styles = StyleSheet.create({ list: { alignItems: 'flex-start', gap: 20 } });

export const ProReviews = ({ reviews, onHide }: { reviews: Review[]; onHide: () => void }) => (
  <View style={styles.list}>
    {reviews.map((review) => (
      <ProReview key={review.id} review={review} />
    ))}
    <TextButton onPress={onHide}>{t('.hide_button')}</TextButton>
  </View>
);
