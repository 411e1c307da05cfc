import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useCreateCreditCards } from '@/data/queries/creditCards';
import { Alert } from '@/ui/alerts/Alert';
import { ModalContent } from '@/ui/modals/ModalContent';
import { RouteModal } from '@/ui/modals/RouteModal';
import { CardForm } from '../shared/payment/PaymentMethods/CardForm';
import { useCreditCardDialog } from '../useCreditCardDialog';

const t = translate('modals.add_credit_card');

export function AddCreditCardModal() {
  const { close, succeed } = useCreditCardDialog();
  const [isComplete, setIsComplete] = useState(false);
  const { createCreditCards, isCreatingCreditCards, createCreditCardsError } = useCreateCreditCards(() =>
    succeed(t('.add_success')),
  );
  return (
    <RouteModal
      title={t('.title')}
      onClose={close}
      primaryButton={{
        children: t('base.add'),
        onPress: createCreditCards,
        isDisabled: !isComplete,
        isLoading: isCreatingCreditCards,
      }}
    >
      <ModalContent>
        {createCreditCardsError ? <Alert type="error" content={createCreditCardsError} /> : null}
        <CardForm onChange={(card) => setIsComplete(card?.complete === true)} />
      </ModalContent>
    </RouteModal>
  );
}
