/*
 * Tells the customer what is paid today, with a text that differs between recurring and spot
 * bookings, and adds a reassurance whose link opens a dialog about the preauthorization. The open
 * state lives in `PaymentReassurance`; the dialog just receives it with the function that closes
 * it.
 */
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Separator } from '@/ui/cards/Separator';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

/**
 * Keys with a leading dot belong to this scope; `base.back` and `base.learn_more` are shared
 * texts, written in full.
 */
const t = translate('screens.recap');

const styles = StyleSheet.create({ paragraphs: { gap: 20 }, separator: { marginVertical: 20 } });

/**
 * Both ways out, the button and the modal's own closing, call the same `close`, so leaving the
 * dialog has no other effect.
 */
const PreauthorizationModal = ({ isOpen, close }: { isOpen: boolean; close: () => void }) => (
  <Modal
    isOpen={isOpen}
    onClose={close}
    title={t('.preauthorization_modal.title')}
    primaryButton={{ children: t('base.back'), onPress: close }}
  >
    <ModalContent>
      <View style={styles.paragraphs}>
        <Text centered>{t('.preauthorization_modal.content.text_1')}</Text>
        <Text centered>{t('.preauthorization_modal.content.text_2')}</Text>
      </View>
    </ModalContent>
  </Modal>
);

/** Explains when the customer is charged, and that their bank may show a preauthorization before. */
export function PaymentReassurance({ isRecurring }: { isRecurring: boolean }) {
  const { isOpen, open, close } = useModalObject();
  // The amount due today is zero for both kinds of booking, and is formatted rather than written
  // into the texts so that it follows the currency format. Without decimals it reads like `€0`.
  const priceToPayToday = formatPrice(0, { precision: 0 });
  return (
    <View>
      <Alert
        type="info"
        content={t(isRecurring ? '.payment.alert.recurring' : '.payment.alert.spot', { priceToPayToday })}
      />
      <Separator style={styles.separator} />
      <Text>
        <Text.SMBold color={colors.success100}>{t('.payment.reassurance.description.text_1')}</Text.SMBold>{' '}
        <Text.SM color={colors.ink50}>{t('.payment.reassurance.description.text_2')}</Text.SM>{' '}
        <InlineButton size="sm" onPress={open}>
          {t('base.learn_more')}
        </InlineButton>
        .
      </Text>
      <PreauthorizationModal isOpen={isOpen} close={close} />
    </View>
  );
}
