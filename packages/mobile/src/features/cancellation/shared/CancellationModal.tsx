import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { orderCancellableWithoutFeesHoursSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { ListItem } from '@/ui/cards/ListItem';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('components.cancellation_modal');

/** In cents. The fee rises from a day before the appointment until after its start. */
const FEES = [
  { text: '.item_0', fee: 500 },
  { text: '.item_1', fee: 1000 },
  { text: '.item_2', fee: 2000 },
  { text: '.item_3', fee: 3000 },
  { text: '.item_4', fee: 4000 },
] as const;

const styles = StyleSheet.create({ texts: { gap: 15 }, item: { flexShrink: 1 } });

type CancellationModalProps = { isOpen: boolean; closeModal: () => void };

/** Explains until when a cancellation is free, and the fees afterwards. */
export function CancellationModal({ isOpen, closeModal }: CancellationModalProps) {
  const orderCancellableWithoutFeesHours = useAppSelector(orderCancellableWithoutFeesHoursSelector);
  return (
    <Modal
      isOpen={isOpen}
      onClose={closeModal}
      title={t('.title')}
      primaryButton={{ children: t('base.close'), onPress: closeModal }}
    >
      <ModalContent>
        <View style={styles.texts}>
          <Text>{t('.paragraph_1')}</Text>
          <Text>{t('.paragraph_2', { orderCancellableWithoutFeesHours })}</Text>
          {FEES.map(({ text, fee }) => (
            <ListItem key={fee}>
              <Text style={styles.item}>{t(text, { fees: formatPrice(fee, { precision: 0 }) })}</Text>
            </ListItem>
          ))}
        </View>
      </ModalContent>
    </Modal>
  );
}
