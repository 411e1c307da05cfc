import type { CriterionName } from '@tolvik/common/childcare/criteria';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('components.criteria');

type CriteriaInfoModalProps = { criterion?: CriterionName; closeModal: () => void; isOpen: boolean };

/** What a criterion means for the choice of the nanny. */
export const CriteriaInfoModal = ({ criterion, closeModal, isOpen }: CriteriaInfoModalProps) =>
  criterion ? (
    <Modal
      isOpen={isOpen}
      onClose={closeModal}
      title={t(`.${criterion}.modal.title`)}
      primaryButton={{ children: t('.modal.button'), onPress: closeModal }}
    >
      <ModalContent>
        <Text centered>{t(`.${criterion}.modal.content`)}</Text>
      </ModalContent>
    </Modal>
  ) : null;
