import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { Text } from '@/ui/typography/Text';

const t = translate('basket.eligible_pros_count.modal');

type EligibleProsCountModalProps = { isOpen: boolean; onClose: () => void; universeRef: UniverseReference };

const styles = StyleSheet.create({
  content: { gap: 20 },
});

export const EligibleProsCountModal = ({ isOpen, onClose, universeRef }: EligibleProsCountModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title', { jobTitle: t(`universes.${universeRef}.dont_care`) })}
    primaryButton={{ children: t('base.got_it'), onPress: onClose }}
  >
    <ModalContent>
      <View style={styles.content}>
        <ModalPicture source={images.proWithMedal} />
        <Text>{t(`.paragraph_1.${universeRef}`)}</Text>
        <Text>{t('.paragraph_2')}</Text>
        <Text>{t('.paragraph_3')}</Text>
      </View>
    </ModalContent>
  </Modal>
);
