import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useDeleteCreditCards } from '@/data/queries/creditCards';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { ModalContent } from '@/ui/modals/ModalContent';
import { RouteModal } from '@/ui/modals/RouteModal';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { onlyShowLast4Numbers } from '../shared/payment/PaymentMethods/onlyShowLast4Numbers';
import { useCreditCardDialog } from '../useCreditCardDialog';

const t = translate('modals.delete_credit_card');

const styles = StyleSheet.create({ texts: { gap: 20 } });

export function DeleteCreditCardModal() {
  const { stripeId = '', last4 } = useMainStackRoute<'DeleteCreditCardModal'>().params ?? {};
  const { close, succeed } = useCreditCardDialog();
  const { deleteCreditCards, isDeletingCreditCards, deleteCreditCardsError } = useDeleteCreditCards(() =>
    succeed(t('.delete_success')),
  );
  return (
    <RouteModal
      title={t('.title')}
      onClose={close}
      secondaryButton={{ children: t('base.cancel'), onPress: close, isDisabled: isDeletingCreditCards }}
      primaryButton={{
        children: t('base.delete'),
        onPress: () => deleteCreditCards(stripeId),
        isLoading: isDeletingCreditCards,
      }}
    >
      <ModalContent>
        <View style={styles.texts}>
          {deleteCreditCardsError ? <Alert type="error" content={deleteCreditCardsError} /> : null}
          <Text centered>{t('.about_to_delete')}</Text>
          <Title.MD centered>{onlyShowLast4Numbers(last4)}</Title.MD>
        </View>
      </ModalContent>
    </RouteModal>
  );
}
