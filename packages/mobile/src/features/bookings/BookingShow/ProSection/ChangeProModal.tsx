import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.change_pro');

type ChangeProModalProps = {
  isOpen: boolean;
  universeReference: string;
  closeModal: () => void;
  changePro: () => void;
};

/** Warns that all planned sessions will be cancelled. Only cleaning and childcare allow a change of pro. */
export const ChangeProModal = ({ isOpen, universeReference, closeModal, changePro }: ChangeProModalProps) =>
  isHourlyBasedReference(universeReference) ? (
    <Modal
      isOpen={isOpen}
      title={t(`.${universeReference}.title`)}
      secondaryButton={{ children: t('base.cancel'), onPress: closeModal }}
      primaryButton={{ children: t('base.confirm'), onPress: changePro }}
    >
      <ModalContent>
        <Text centered>{t(`.${universeReference}.description`)}</Text>
      </ModalContent>
    </Modal>
  ) : null;
