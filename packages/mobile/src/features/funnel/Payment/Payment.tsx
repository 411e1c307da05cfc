/*
 * Connects the payment logic to the page that shows it. The saved cards are fetched once, then
 * given to both the payment hook and the content. The hook returns the submit action and its state
 * for the wrapper's button, the errors for the content and the props of the modal.
 */
import { isRecurrentRecurrence } from '@tolvik/common/bookings/recurrence';
import { translate } from '@tolvik/common/texts/translate';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { useAppSelector } from '@/data/store/store';
import { SameSessionModal } from '@/features/basket/shared/payment/SameSessionModal';
import { usePayment } from '@/features/basket/shared/payment/usePayment';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { useTaxCreditOffer } from '../shared/useTaxCreditOffer';
import { PaymentContent } from './PaymentContent';

const t = translate('base');

/** The payment as a separate step. No screen opens it at the moment: customers pay on Recap. */
export function Payment() {
  const isRecurring = useAppSelector(({ basket }) => isRecurrentRecurrence(basket.weekly_recurrence));
  const { needsAccount } = useTaxCreditOffer();
  const cards = useFetchCreditCards();
  // A customer who needs an account for the tax credit offer is sent to its web view after paying.
  const payment = usePayment({
    ...cards,
    currentScreen: 'Payment',
    isRecurring,
    shouldNavigateToITCWebViewOnSuccess: needsAccount,
  });

  // The wrapper doesn't scroll because PaymentContent has its own ScrollView.
  return (
    <PotentialStepWrapper
      withBasket={false}
      withKeyboard
      withScroll={false}
      buttonTitle={t('.book')}
      onNext={payment.submitPayment}
      nextDisabled={payment.isSubmitPaymentDisabled}
      nextLoading={payment.isPaymentLoading}
    >
      <PaymentContent {...cards} {...payment} errors={payment.paymentErrors} />
      <SameSessionModal {...payment.sameSessionModal} />
    </PotentialStepWrapper>
  );
}
