/*
 * Provides the two kinds of row for sharing: one for the marketplace and one for a particular pro.
 * Both use the same styles and end in a button that builds a text and hands it to `share.text`
 * within `tryOrReport`. They differ in the text, from `getInvitation` or `getRecommendation`, and
 * in that the pro's row adds a rating and a number of orders.
 */
import { formatRating } from '@tolvik/common/format/quantities';
import type { ShareablePro } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { share } from '@/integrations/share/share';
import { tryOrReport } from '@/integrations/tryOrReport';
import { Button } from '@/ui/buttons/Button';
import { Press } from '@/ui/buttons/Press';
import { RateStars } from '@/ui/cards/RateStars';
import { images } from '@/ui/images/images';
import { ProCloudImage } from '@/ui/images/ProCloudImage';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getInvitation, getRecommendation } from './invitations';

const t = translate('screens.sponsorship.modal');

/** Width and height of a pro's photo. */
const PRO_PICTURE_SIZE = 58;
/** Enough for the longest word of the text, "prestations". */
const TEXT_MIN_WIDTH = 85;

/**
 * Logo and photo have the same width, so the text starts at 15 + 58 + 15 = 88 in both rows:
 * padding, picture, gap. The automatic left margin pushes the button to the right edge, also when
 * it has wrapped.
 */
const styles = StyleSheet.create({
  // The button moves to a second line if the text is enlarged.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', padding: 15, gap: 15 },
  logo: { width: PRO_PICTURE_SIZE, height: 43 },
  photo: { width: PRO_PICTURE_SIZE, height: PRO_PICTURE_SIZE, borderRadius: 12 },
  text: { gap: 3 },
  button: { marginLeft: 'auto' },
});

/** Shares an invitation to the marketplace itself, without a particular pro. */
export function InvitationRow({ user }: { user: User }) {
  // Shared by the name and the button, so both send the same text.
  const invite = () => tryOrReport(() => share.text(getInvitation(user)));
  return (
    <View style={styles.row}>
      <Image
        source={images.tolvikPicture}
        alt={t('.tolvik_logo')}
        aria-label={t('.tolvik_logo')}
        style={styles.logo}
      />
      <Press role="button" onPress={invite} style={[styles.text, useColumnStyle(TEXT_MIN_WIDTH)]}>
        <Text.MDBold>Tolvik</Text.MDBold>
      </Press>
      <Button onPress={invite} style={styles.button}>
        {t('.share_button')}
      </Button>
    </View>
  );
}

type SponsorshipShareListItemProps = {
  item: ShareablePro;
  user: User;
};

/**
 * `useColumnStyle` is a hook called while rendering, so use this as a component and keep the call
 * unconditional. The recommendation text is built only on press, from the `user` and `item` of the
 * last render.
 */
export const SponsorshipShareListItem = ({ item, user }: SponsorshipShareListItemProps) => (
  <View style={styles.row}>
    <ProCloudImage
      pro={item}
      cloudImageWidth={PRO_PICTURE_SIZE}
      cloudImageHeight={PRO_PICTURE_SIZE}
      alt={t('.image_label', { proName: item.first_name })}
      style={styles.photo}
    />
    <View style={[styles.text, useColumnStyle(TEXT_MIN_WIDTH)]}>
      <Text.MDBold>{item.first_name}</Text.MDBold>
      <RateStars
        rate={item.average_rating}
        size={12}
        color={colors.yellow100}
        label={formatRating(item.average_rating, 5)}
      />
      <Text.SM>{t('.prestation', { count: item.user_orders_count })}</Text.SM>
    </View>
    <Button
      onPress={() => tryOrReport(() => share.text(getRecommendation(user, item)))}
      style={styles.button}
    >
      {t('.share_button')}
    </Button>
  </View>
);
