import { isRecurrentRecurrence } from '@tolvik/common/bookings/recurrence';
import { translate } from '@tolvik/common/texts/translate';
import { useFetchCreditCards } from '@/data/queries/creditCards';
import { useAppSelector } from '@/data/store/store';
import { usePayment } from '@/features/basket/shared/payment/usePayment';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { useTaxCreditOffer } from '../shared/useTaxCreditOffer';
import { SameSessionModal } from '../shared/validation/SameSessionModal';
import { useBook } from '../shared/validation/useBook';
import { PaymentContent } from './PaymentContent';

const t = translate('base');

/** The payment as a separate step. No screen opens it at the moment: customers pay on Recap. */
export function Payment() {
  const isRecurring = useAppSelector(({ basket }) => isRecurrentRecurrence(basket.weekly_recurrence));
  const { needsAccount } = useTaxCreditOffer();
  const cards = useFetchCreditCards();
  const payment = usePayment({
    ...cards,
    currentScreen: 'Payment',
    isRecurring,
    shouldNavigateToITCWebViewOnSuccess: needsAccount,
  });
  const { book, isValidating, validationErrors, sameSessionModal } = useBook({
    pay: payment.submitPayment,
    currentScreen: 'Payment',
  });

  return (
    <PotentialStepWrapper
      withBasket={false}
      withKeyboard
      withScroll={false}
      buttonTitle={t('.book')}
      onNext={book}
      nextDisabled={payment.isSubmitPaymentDisabled}
      nextLoading={payment.isPaymentLoading || isValidating}
    >
      <PaymentContent {...cards} {...payment} errors={[...payment.paymentErrors, ...validationErrors]} />
      <SameSessionModal {...sameSessionModal} />
    </PotentialStepWrapper>
  );
}
