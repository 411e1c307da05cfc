/*
 * Shows a pro's picture, first name and rating in one pressable row. The address of the profile
 * decides whether the row acts as a link, and the number of reviews decides whether a score or a
 * "no review" text stands beside the star.
 */
import type { CounterProposal } from '@tolvik/common/bookings/types';
import { formatRating } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { isWebPage, openWebPage } from '@/integrations/browser/openAddress';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { ProCloudImage } from '@/ui/images/ProCloudImage';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('components.counter_proposals');

/**
 * Sets both the box in the styles and the size asked of the image component, so the two stay
 * equal.
 */
const PICTURE_SIZE = 60;
const STAR_COLOR = colors.yellow100;

type ProHeaderProps = { pro: CounterProposal['pro'] };

/**
 * The texts take the width that the picture and the gap leave. The rating wraps, so a long session
 * count moves to a second line instead of being cut off.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 12 },
  texts: { flex: 1, gap: 5 },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
});

/** The pro who has made the proposal. A press opens the pro's public page. */
export const ProHeader = ({ pro }: ProHeaderProps) => {
  const { first_name: firstName, profile_url, orders_delivered_count } = pro;
  // Role and `disabled` follow the same check: without a web page, the row is no link and can't be
  // pressed. A review count that is zero or absent skips formatRating, so no score is shown for a
  // pro without reviews. A missing number of delivered orders counts as 0.
  return (
    <Press
      role={isWebPage(profile_url) ? 'link' : undefined}
      disabled={!isWebPage(profile_url)}
      feedbackMode="reduceOpacity"
      onPress={() => openWebPage(profile_url)}
      style={styles.row}
    >
      <ProCloudImage
        pro={pro}
        cloudImageWidth={PICTURE_SIZE}
        cloudImageHeight={PICTURE_SIZE}
        alt={t('.pro_picture', { firstName })}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text.MDBold>{firstName}</Text.MDBold>
        <View style={styles.rating}>
          <Icon name="star" size={15} color={STAR_COLOR} />
          {pro.reviews_count ? (
            <>
              <Text>
                {formatRating(pro.average_rating)}
                <Text.XSBold>/5</Text.XSBold>
              </Text>
              <Text.SM>{t('.sessions', { count: orders_delivered_count ?? 0 })}</Text.SM>
            </>
          ) : (
            <Text.MDBold color={STAR_COLOR}>{t('.no_review_yet')}</Text.MDBold>
          )}
        </View>
      </View>
    </Press>
  );
};
