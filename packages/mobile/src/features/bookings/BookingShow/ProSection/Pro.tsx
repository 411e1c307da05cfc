import type { BookedPro, OrderRecord } from '@tolvik/common/bookings/types';
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { WithSeparators } from '@/ui/cards/Separator';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { ProPicture } from '../../pro/ProPicture';
import { classifyPro } from './classifyPro';
import { ProRating } from './ProRating';
import { ProReassurance } from './ProReassurance';
import { ProReviews } from './ProReviews';
import type { ProChange } from './useChangePro';
import { useWriteToPro } from './useWriteToPro';

const t = translate('screens.booking_infos.pro');

const styles = StyleSheet.create({
  card: { paddingVertical: 20 },
  separator: { marginVertical: 20 },
  error: { marginBottom: 20 },
  pro: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 5 },
  about: { gap: 5 },
  buttons: { gap: 10 },
});

/** The props of both `Pro` and `ProRecurringChildcare`. */
export type ProBlockProps = {
  booking: OrderRecord;
  pro: BookedPro;
  change: ProChange;
};

/** A summary of the pro's profile, with reviews and guarantees. */
export function Pro({ booking, pro, change }: ProBlockProps) {
  const { universe } = booking;
  const { first_name: proName, gender, reviews = [] } = pro;
  const areReviewsShown = useBoolean(false);
  const writeToPro = useWriteToPro('ContactProButtonClick', booking);
  const track = useTrackBooking(booking);
  const { isGood, hasEnoughSessions } = classifyPro(pro);
  const hasReviews = isGood && hasEnoughSessions && reviews.length > 0;

  const showReviews = () => {
    track('SeeProReviewsLinkClick');
    areReviewsShown.setTrue();
  };

  return (
    <View role="group" aria-label={t('.pro_profile')} style={styles.card}>
      {change.findNewProError ? (
        <Alert type="error" content={change.findNewProError} style={styles.error} />
      ) : null}
      <WithSeparators style={styles.separator}>
        <View style={styles.pro}>
          <ProPicture
            firstName={proName}
            gender={gender}
            profilePicture={pro.profile_picture}
            profileUrl={isGood ? pro.profile_url : undefined}
            size={80}
          />
          <View style={styles.texts}>
            <Title.MD>{proName}</Title.MD>
            <ProRating pro={pro} />
            {hasReviews && !areReviewsShown.value ? (
              <TextButton onPress={showReviews}>{t('.reviews.show_button')}</TextButton>
            ) : null}
          </View>
        </View>
        {hasReviews && areReviewsShown.value ? (
          <ProReviews reviews={reviews} onHide={areReviewsShown.setFalse} />
        ) : null}
        <View style={styles.about}>
          <Text.MDBold>{t('.about_me.title')}</Text.MDBold>
          <Text>
            {t('.about_me.content', {
              proName,
              proJob: getFormattedProJobDescription({ universe, proGender: gender }),
            })}
          </Text>
        </View>
        <ProReassurance universe={universe} gender={gender || 'woman'} />
        <View style={styles.buttons}>
          <Button variant="secondary" size="lg" onPress={writeToPro}>
            {t('.contact', { proName })}
          </Button>
          {change.canChangePro && isHourlyBasedReference(universe) ? (
            <Button
              variant="secondary"
              size="lg"
              hasFullWidth
              isLoading={change.isFindingNewPro}
              onPress={change.askToChangePro}
            >
              {t(`.change_pro.${universe}`)}
            </Button>
          ) : null}
        </View>
      </WithSeparators>
    </View>
  );
}
