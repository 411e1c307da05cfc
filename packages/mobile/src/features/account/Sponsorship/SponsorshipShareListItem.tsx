/*
 * Draws the row that recommends one pro, with photo, name, rating, number of orders and a share
 * button. The measurements come from `shareRow`, which keeps the row in line with the invitation
 * row. Pressing the button builds the recommendation from the user and the pro and passes it to
 * the share integration.
 */
import type { Config } from '@tolvik/common/config';
import { formatRating } from '@tolvik/common/format/quantities';
import type { ShareablePro } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { share } from '@/integrations/share/share';
import { tryOrReport } from '@/integrations/tryOrReport';
import { Button } from '@/ui/buttons/Button';
import { RateStars } from '@/ui/cards/rating/RateStars';
import { ProCloudImage } from '@/ui/images/ProCloudImage';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getRecommendation } from './invitations';
import { PRO_PICTURE_SIZE, SHARE_TEXT_MIN_WIDTH, shareRowStyles } from './shareRow';

const t = translate('screens.sponsorship.modal');

/**
 * The token and the default pictures are only passed on to `ProCloudImage`; the parent has to
 * supply them for each row.
 */
type SponsorshipShareListItemProps = {
  item: ShareablePro;
  user: User;
  cloudImageToken: string;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
};

/**
 * Width and height are equal, and the same constant is given to `ProCloudImage` as the image size,
 * so change them together.
 */
const styles = StyleSheet.create({
  picture: { width: PRO_PICTURE_SIZE, height: PRO_PICTURE_SIZE, borderRadius: 12 },
});

/**
 * Calls the `useColumnStyle` hook while rendering, so it must be used as a component and not
 * called like a plain function.
 */
export const SponsorshipShareListItem = ({
  item,
  user,
  cloudImageToken,
  defaultProProfilePicture,
}: SponsorshipShareListItemProps) => (
  <View style={shareRowStyles.row}>
    <ProCloudImage
      pro={item}
      defaultPictures={defaultProProfilePicture}
      token={cloudImageToken}
      cloudImageWidth={PRO_PICTURE_SIZE}
      cloudImageHeight={PRO_PICTURE_SIZE}
      alt={t('.image_label', { proName: item.first_name })}
      style={styles.picture}
    />
    <View style={[shareRowStyles.text, useColumnStyle(SHARE_TEXT_MIN_WIDTH)]}>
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
      style={shareRowStyles.button}
    >
      {t('.share_button')}
    </Button>
  </View>
);
