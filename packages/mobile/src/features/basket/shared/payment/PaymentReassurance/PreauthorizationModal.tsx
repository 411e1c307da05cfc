/*
 * Dialog with two centred paragraphs about the preauthorization. The caller holds the open state,
 * and both the back button and the modal's own closing call `close`.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

/**
 * The scope already includes the dialog, so its keys start at `.title`; `base.back` lies outside
 * it.
 */
const t = translate('screens.recap.preauthorization_modal');

const styles = StyleSheet.create({ paragraphs: { gap: 20 } });

export const PreauthorizationModal = ({ isOpen, close }: { isOpen: boolean; close: () => void }) => (
  <Modal
    isOpen={isOpen}
    onClose={close}
    title={t('.title')}
    primaryButton={{ children: t('base.back'), onPress: close }}
  >
    <ModalContent>
      <View style={styles.paragraphs}>
        <Text centered>{t('.content.text_1')}</Text>
        <Text centered>{t('.content.text_2')}</Text>
      </View>
    </ModalContent>
  </Modal>
);
