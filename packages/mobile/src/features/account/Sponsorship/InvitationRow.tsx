/*
 * Draws the row that shares a general invitation, with a picture, a name and a button. The name
 * and the button call the same `invite`, which builds the text from the user and passes it to the
 * share integration.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { share } from '@/integrations/share/share';
import { tryOrReport } from '@/integrations/tryOrReport';
import { Button } from '@/ui/buttons/Button';
import { Press } from '@/ui/buttons/Press';
import { images } from '@/ui/images/images';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { Text } from '@/ui/typography/Text';
import { getInvitation } from './invitations';
import { PRO_PICTURE_SIZE, SHARE_TEXT_MIN_WIDTH, shareRowStyles } from './shareRow';

const t = translate('screens.sponsorship.modal');

/**
 * Takes its width from the shared constant, so the text starts at the same place as in rows with a
 * pro's photo.
 */
const styles = StyleSheet.create({ picture: { width: PRO_PICTURE_SIZE, height: 43 } });

/** Shares an invitation to the marketplace itself, without a particular pro. */
export function InvitationRow({ user }: { user: User }) {
  // The text is built inside the callback, so an error while building it also reaches
  // `tryOrReport`.
  const invite = () => tryOrReport(() => share.text(getInvitation(user)));
  return (
    <View style={shareRowStyles.row}>
      <Image
        source={images.tolvikPicture}
        alt={t('.tolvik_logo')}
        aria-label={t('.tolvik_logo')}
        style={styles.picture}
      />
      <Press
        role="button"
        onPress={invite}
        style={[shareRowStyles.text, useColumnStyle(SHARE_TEXT_MIN_WIDTH)]}
      >
        <Text.MDBold>Tolvik</Text.MDBold>
      </Press>
      <Button onPress={invite} style={shareRowStyles.button}>
        {t('.share_button')}
      </Button>
    </View>
  );
}
