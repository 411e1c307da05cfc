import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.prestations.manicure_modal');

const styles = StyleSheet.create({ next: { marginTop: 10 } });

type ManicureModalProps = {
  isOpen: boolean;
  onClose: () => void;
  onSelection: () => void;
  /** The reference of the manicure or the pedicure. */
  prestation?: string;
};

/** Asks before a manicure or a pedicure is removed that a long-lasting polish depends on. */
export const ManicureModal = ({ isOpen, onClose, onSelection, prestation }: ManicureModalProps) => (
  <Modal
    isOpen={isOpen}
    title={
      prestation ? translateUnchecked('screens.prestations.manicure_modal.title', prestation) : undefined
    }
    onClose={onClose}
    secondaryButton={{ children: t('base.cancel'), onPress: onClose }}
    primaryButton={{ children: t('.button_remove'), onPress: onSelection }}
  >
    <ModalContent>
      <Text centered>{t('.content_1')}</Text>
      <Text centered style={styles.next}>
        {t('.content_2')}
      </Text>
    </ModalContent>
  </Modal>
);
