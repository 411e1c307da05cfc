/*
 * Shows a modal with a button to rate the app now and one to do it later. Rating now records the
 * answer, closes the modal and opens the store, in that order. The parent owns `isOpen`, so the
 * modal stays until `onClose` changes it.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet } from 'react-native';
import { openApplicationStoreForRating, setRated } from '@/integrations/rating/storeRating';
import { tryOrReport } from '@/integrations/tryOrReport';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.rating_request');

const styles = StyleSheet.create({
  picture: { width: 220, height: 90, alignSelf: 'center', marginTop: 20 },
});

/** Asks a satisfied customer to rate the app in the store. */
export function RatingRequest({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const rate = async () => {
    // Records the press of the button, not a finished rating, since the store has yet to open.
    await tryOrReport(setRated);
    onClose();
    openApplicationStoreForRating();
  };
  // Dismissing the modal and choosing to rate later both call just `onClose`, so neither marks the
  // app as rated.
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      title={t('.title')}
      secondaryButton={{ children: t('.buttons.rate_later'), onPress: onClose }}
      primaryButton={{ children: t('.buttons.rate_now'), onPress: rate }}
    >
      <ModalContent>
        <Text centered>{t('.header.satisfied')}</Text>
        <Text.MDBold centered>{t('.header.stars')}</Text.MDBold>
        <Image source={images.ratingRequest} style={styles.picture} />
      </ModalContent>
    </Modal>
  );
}
