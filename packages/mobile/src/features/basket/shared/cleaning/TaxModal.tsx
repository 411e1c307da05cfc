/*
 * Dialog that explains the tax credit for cleaning: a picture, two fixed paragraphs and a third
 * with the three limits filled in. The parent owns `isOpen`; the button and the modal's own
 * closing both end in `onClose`, so no state is kept here.
 */
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { Text } from '@/ui/typography/Text';

const t = translate('basket.cleaning.services.tax.modal');

/** Yearly limits of the tax credit for a household, in cents. */
const LIMIT = 1_200_000;
/**
 * Two of these increases lead from the base to the highest limit: 1_200_000 + 2 × 150_000 =
 * 1_500_000.
 */
const LIMIT_BY_CHILD = 150_000;
const HIGHEST_LIMIT = 1_500_000;

const styles = StyleSheet.create({
  content: { gap: 20 },
  picture: { aspectRatio: 727 / 409 },
});

/**
 * Without decimals, 1_200_000 cents reads as 12,000. A limit that is not a multiple of 100 would
 * not show its cents.
 */
const formatLimit = (cents: number) => formatPrice(cents, { precision: 0 });

export const TaxModal = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('base.got_it'), onPress: onClose }}
  >
    <ModalContent>
      <View style={styles.content}>
        <ModalPicture source={images.recap.taxModal} aria-label={t('.title')} style={styles.picture} />
        <Text>{t('.content.first_paragraph')}</Text>
        <Text>{t('.content.second_paragraph')}</Text>
        <Text>
          {t('.content.third_paragraph', {
            limit: formatLimit(LIMIT),
            augment: formatLimit(LIMIT_BY_CHILD),
            augmentWithLimit: formatLimit(HIGHEST_LIMIT),
          })}
        </Text>
      </View>
    </ModalContent>
  </Modal>
);
