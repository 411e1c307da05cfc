import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { Spacer } from '@/ui/tokens/Spacer';
import { Text } from '@/ui/typography/Text';
import type { ReassuranceTopic } from './reassuranceTopics';

const t = translate('screens.home.reassurance.sections');

type ReassuranceSectionInfoModalProps = { selectedSection?: ReassuranceTopic; onClose: () => void };

export function ReassuranceSectionInfoModal({ selectedSection, onClose }: ReassuranceSectionInfoModalProps) {
  if (!selectedSection) return null;
  const { name, picture } = selectedSection;
  return (
    <Modal
      isOpen
      title={t(`.${name}.modal.title`)}
      onClose={onClose}
      primaryButton={{ children: t('base.got_it'), onPress: onClose }}
    >
      <ModalContent>
        <ModalPicture source={picture} />
        <Spacer.Vertical spaces={4} />
        <Text.MD centered>{t(`.${name}.modal.content`)}</Text.MD>
      </ModalContent>
    </Modal>
  );
}
