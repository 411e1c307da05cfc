import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Spacer } from '@/ui/tokens/Spacer';
import { Text } from '@/ui/typography/Text';
import type { ReassuranceTopic } from './reassuranceTopics';

const t = translate('screens.home.reassurance.sections');

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 335 / 176, borderRadius: 10 },
});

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
        <Image source={picture} style={styles.picture} />
        <Spacer.Vertical spaces={4} />
        <Text.MD centered>{t(`.${name}.modal.content`)}</Text.MD>
      </ModalContent>
    </Modal>
  );
}
