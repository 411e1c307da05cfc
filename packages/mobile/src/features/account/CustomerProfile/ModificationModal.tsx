import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.customer_profile.modal');

type ModificationModalProps = {
  isOpen: boolean;
  isLoading: boolean;
  onClose: () => void;
  onCancelPress: () => void;
  onSavePress: () => void;
};

export const ModificationModal = ({
  isOpen,
  isLoading,
  onClose,
  onCancelPress,
  onSavePress,
}: ModificationModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('base.save'), isLoading, onPress: onSavePress }}
    secondaryButton={{ children: t('base.cancel'), onPress: onCancelPress }}
  >
    <ModalContent>
      <Text centered>{t('.content')}</Text>
    </ModalContent>
  </Modal>
);
