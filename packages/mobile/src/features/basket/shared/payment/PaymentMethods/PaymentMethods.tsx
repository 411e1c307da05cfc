/*
 * Offers the saved cards, a new card and, where available, Apple Pay as one list of radio options.
 * It keeps no choice of its own: the selection comes in from `usePayment`, presses go back through
 * `onPaymentMethodChange`, and the typed card through `setNewCreditCardForm`. The cards come from
 * the query, whose error is shown above the list while the other methods stay usable.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useFetchCreditCards } from '@/data/queries/creditCards';
import { Alert } from '@/ui/alerts/Alert';
import { CARD_RADIUS } from '@/ui/cards/Card';
import { RadioBlock, RadioBlockSeparators, RadioBlockTitle } from '@/ui/choices/RadioBlock';
import { Loader } from '@/ui/layout/Loader';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import type { usePayment } from '../usePayment';
import { ApplePayMark } from './ApplePayMark';
import { ExistingCreditCard } from './ExistingCreditCard';
import { NewCardContentBlock } from './NewCardContentBlock';

const t = translate('screens.payment');

/**
 * The results of the two hooks can be spread into the component: the whole card query, and the
 * part of `usePayment` that concerns the choice.
 */
type PaymentMethodsProps = ReturnType<typeof useFetchCreditCards> &
  Pick<
    ReturnType<typeof usePayment>,
    | 'canPayWithApplePay'
    | 'onPaymentMethodChange'
    | 'selectedExistingCreditCardId'
    | 'selectedPaymentMethod'
    | 'setNewCreditCardForm'
  >;

const styles = StyleSheet.create({
  onlyMethod: {
    padding: 20,
    borderRadius: CARD_RADIUS,
    backgroundColor: colors.white100,
    ...boxShadow.normal,
  },
  applePay: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  error: { marginBottom: 20 },
});

/**
 * Without saved cards there is nothing to contrast with, so the title is simply the credit card
 * one. Otherwise it is shortened once the option is chosen.
 */
const getNewCardTitle = (hasSavedCard: boolean, isChosen: boolean) => {
  if (!hasSavedCard) return t('.credit_card');
  return isChosen ? t('.new_card_short') : t('.new_card');
};

/** Lets the customer choose a card or Apple Pay. */
export function PaymentMethods({
  canPayWithApplePay,
  creditCards = [],
  creditCardsError,
  isCreditCardsLoading,
  onPaymentMethodChange,
  selectedExistingCreditCardId,
  selectedPaymentMethod,
  setNewCreditCardForm,
}: PaymentMethodsProps) {
  // `onPaymentMethodChange(method)` returns the press handler. Keeping one handler between renders
  // lets the memoized `ExistingCreditCard` skip them, as long as `onPaymentMethodChange` itself is
  // stable. It must stay above the early return, because hooks have to run on each render.
  const selectSavedCard = useMemo(
    () => onPaymentMethodChange('existing_credit_card'),
    [onPaymentMethodChange],
  );
  // The loader replaces the whole list, so a card form that was on screen unmounts and reports its
  // card as undefined.
  if (isCreditCardsLoading) {
    return <Loader size="small" testID="credit-cards-data-loading" />;
  }

  const isNewCard = selectedPaymentMethod === 'new_credit_card';
  const hasSavedCard = creditCards.length > 0;
  // With no saved card and no Apple Pay there is nothing to choose: the new card option loses its
  // press handler and is drawn as a card of its own.
  const isOnlyMethod = !hasSavedCard && !canPayWithApplePay;
  return (
    <View testID="credit-cards-data-loaded">
      {creditCardsError ? <Alert type="error" content={creditCardsError} style={styles.error} /> : null}
      <RadioBlockSeparators>
        {creditCards.map((creditCard) => (
          <ExistingCreditCard
            key={creditCard.stripe_id}
            creditCard={creditCard}
            selected={creditCard.stripe_id === selectedExistingCreditCardId}
            onSelect={selectSavedCard}
          />
        ))}
        {/* Stays mounted when other methods appear: the customer may be typing a card. */}
        <RadioBlock
          title={getNewCardTitle(hasSavedCard, isNewCard)}
          checked={isNewCard}
          alwaysShowContent={!selectedPaymentMethod}
          onPress={isOnlyMethod ? undefined : onPaymentMethodChange('new_credit_card')}
          style={isOnlyMethod && styles.onlyMethod}
        >
          <NewCardContentBlock onChange={setNewCreditCardForm} />
        </RadioBlock>
        {canPayWithApplePay ? (
          <RadioBlock
            accessibilityLabel="Apple Pay"
            title={
              <View style={styles.applePay}>
                <RadioBlockTitle title="Apple Pay" />
                <ApplePayMark />
              </View>
            }
            checked={selectedPaymentMethod === 'apple_pay'}
            onPress={onPaymentMethodChange('apple_pay')}
          />
        ) : null}
      </RadioBlockSeparators>
    </View>
  );
}
