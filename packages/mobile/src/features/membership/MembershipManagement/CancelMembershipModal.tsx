import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.membership_management.modals.cancel_subscription');

type CancelMembershipModalProps = {
  isOpen: boolean;
  onClose: () => void;
  cancelMembership: () => void;
  isCancellingMembership: boolean;
};

export const CancelMembershipModal = ({
  isOpen,
  onClose,
  cancelMembership,
  isCancellingMembership,
}: CancelMembershipModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('.button'), onPress: cancelMembership, isLoading: isCancellingMembership }}
  >
    <ModalContent>
      <Text centered>{t('.content')}</Text>
    </ModalContent>
  </Modal>
);
