import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('components.previous_pro.remove_pro_modal');

type RemoveProModalProps = { firstName: string; isOpen: boolean; onClose: () => void; onRemove: () => void };

export const RemoveProModal = ({ firstName, isOpen, onClose, onRemove }: RemoveProModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title', { firstName })}
    secondaryButton={{ children: t('base.cancel'), onPress: onClose }}
    primaryButton={{ children: t('.remove_button'), onPress: onRemove }}
  >
    <ModalContent>
      <Text centered>{t('.content')}</Text>
    </ModalContent>
  </Modal>
);
