import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.pause_recurrence.info_modal');

const styles = StyleSheet.create({ texts: { gap: 15 } });

export const PauseRecurrenceInfoModal = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('base.back'), onPress: onClose }}
  >
    <ModalContent>
      <View style={styles.texts}>
        <Text centered>{t('.paragraph_1')}</Text>
        <Text centered>{t('.paragraph_2')}</Text>
      </View>
    </ModalContent>
  </Modal>
);
