import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Separator } from '@/ui/cards/Separator';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { PreauthorizationModal } from './PreauthorizationModal';

const t = translate('screens.recap.payment');

const styles = StyleSheet.create({ separator: { marginVertical: 20 } });

/** Explains when the customer is charged, and that their bank may show a preauthorization before. */
export function PaymentReassurance({ isRecurring }: { isRecurring: boolean }) {
  const { isOpen, open, close } = useModalObject();
  const priceToPayToday = formatPrice(0, { precision: 0 });
  return (
    <View>
      <Alert type="info" content={t(isRecurring ? '.alert.recurring' : '.alert.spot', { priceToPayToday })} />
      <Separator style={styles.separator} />
      <Text>
        <Text.SMBold color={colors.success100}>{t('.reassurance.description.text_1')}</Text.SMBold>{' '}
        <Text.SM color={colors.ink50}>{t('.reassurance.description.text_2')}</Text.SM>{' '}
        <InlineButton size="sm" onPress={open}>
          {t('base.learn_more')}
        </InlineButton>
        .
      </Text>
      <PreauthorizationModal isOpen={isOpen} close={close} />
    </View>
  );
}
