import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.prestations.thai_massage_modal');

type ThaiMassageModalProps = { isOpen: boolean; closeModal: () => void; onSubmit: () => void };

/** Can't be closed without choosing one of the two answers. */
export const ThaiMassageModal = ({ isOpen, closeModal, onSubmit }: ThaiMassageModalProps) => (
  <Modal
    isOpen={isOpen}
    title={t('.title')}
    secondaryButton={{ children: t('base.no'), onPress: closeModal }}
    primaryButton={{ children: t('base.yes'), onPress: onSubmit }}
  >
    <ModalContent>
      <Text centered>{t('.content')}</Text>
    </ModalContent>
  </Modal>
);
