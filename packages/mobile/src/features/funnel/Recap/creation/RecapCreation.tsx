/*
 * Lays out the recap of a new booking from top to bottom, from the basket and the notes to the
 * payment and the booking button. It holds no state of its own: `useRecapCreation` supplies the
 * notes, errors, payment props and button props, and the store supplies the universe, its
 * questions and the legal routes. The basket and the comments field write to the same notes ref,
 * which the booking button saves before it pays.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { PaymentMethods } from '@/features/basket/shared/payment/PaymentMethods/PaymentMethods';
import { PaymentReassurance } from '@/features/basket/shared/payment/PaymentReassurance/PaymentReassurance';
import { SameSessionModal } from '@/features/basket/shared/payment/SameSessionModal';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { TermsOfService } from '@/ui/legal/TermsOfService';
import { Questions } from '../../shared/Questions';
import { RecapTitle } from '../RecapTitle';
import { CancellationConditions } from './CancellationConditions';
import { Comments, EditableRecapBasket } from './notes';
import { RecapSection } from './RecapSection';
import { TaxCreditSection } from './TaxCreditSection';
import { useRecapCreation } from './useRecapCreation';

const t = translate('screens.recap');

const styles = StyleSheet.create({
  /** Cancels the outer margins of the questions. */
  questions: { marginVertical: -15 },
  error: { marginBottom: 20 },
  button: { marginBottom: 20 },
});

/** The summary of a new booking, with the notes for the pro and the payment. */
export function RecapCreation() {
  const universe = useAppSelector(getUniverseRef);
  // Without a loaded universe the list is empty, which hides the whole section of questions
  // instead of showing a bare title.
  const questions = useAppSelector(getCurrentUniverse)?.questions ?? [];
  const routes = useAppSelector(getCurrentConfig)?.routes;
  // `notes` is a ref, so its identity is stable between renders. This lets the memoised
  // `EditableRecapBasket` skip the renders caused by payment or validation here.
  const {
    notes,
    isRecurring,
    taxCredit,
    paymentMethods,
    errors,
    hasSubmitErrors,
    bookButton,
    sameSessionModal,
  } = useRecapCreation();

  // The errors stand just above the button. They scroll into view only after a failed submit;
  // errors from the validation on opening leave the scroll position alone, as the customer may
  // still be reading.
  return (
    <ScreenLayout>
      <RecapTitle universeReference={universe} title={t(`.titles.main.${universe}`)} />
      <EditableRecapBasket notes={notes} />
      <RecapSection>
        <Comments universe={universe} notes={notes} />
      </RecapSection>
      {taxCredit.isOffered ? <TaxCreditSection isSelected={taxCredit.isSelected} /> : null}
      {questions.length > 0 ? (
        <RecapSection title={t('.faq.title')}>
          <View style={styles.questions}>
            <Questions questions={questions} titleFontWeight="regular" titleFontSize={15} />
          </View>
        </RecapSection>
      ) : null}
      <RecapSection title={t('.payment.title')}>
        <PaymentMethods {...paymentMethods} />
        <PaymentReassurance isRecurring={isRecurring} />
      </RecapSection>
      <CancellationConditions isRecurring={isRecurring} />
      <RecapSection>
        <TermsOfService context="payment" routes={routes} universe={universe} />
      </RecapSection>
      {errors.length > 0 ? (
        <Alert type="error" content={errors} shouldScroll={hasSubmitErrors} style={styles.error} />
      ) : null}
      <Button {...bookButton} size="lg" hasFullWidth style={styles.button}>
        {t(`.button.book.${universe}`)}
      </Button>
      <SameSessionModal {...sameSessionModal} />
    </ScreenLayout>
  );
}
