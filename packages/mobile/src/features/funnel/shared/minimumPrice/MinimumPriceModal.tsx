import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.prestations.min_price_modal');

const styles = StyleSheet.create({ question: { marginTop: 15 } });

type MinimumPriceModalProps = {
  isOpen: boolean;
  closeModal: () => void;
  acceptMinPriceSurcharge: () => void;
  /** Both already formatted. */
  minimumPrice?: string;
  surcharge?: string;
};

/** Asks whether the customer pays the difference to the minimum price of a booking. */
export const MinimumPriceModal = ({
  isOpen,
  closeModal,
  acceptMinPriceSurcharge,
  minimumPrice = '',
  surcharge = '',
}: MinimumPriceModalProps) => (
  <Modal
    isOpen={isOpen}
    title={t('.title')}
    onClose={closeModal}
    secondaryButton={{ children: t('base.back'), onPress: closeModal }}
    primaryButton={{ children: t('base.accept'), onPress: acceptMinPriceSurcharge }}
  >
    <ModalContent>
      <Text centered>{t('.content_1', { minimumPrice })}</Text>
      <Text centered style={styles.question}>
        {t('.content_2', { surcharge })}
      </Text>
    </ModalContent>
  </Modal>
);
