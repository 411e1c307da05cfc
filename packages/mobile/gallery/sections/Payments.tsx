/*
 * Shows the payment method picker in several situations, then PaymentReassurance with and without
 * isRecurring. Each example holds only some props of PaymentMethods; Picker fills in the others
 * and keeps the choice in its own state, so a press in one picker leaves the others as they were.
 */
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PaymentMethods } from '@/features/basket/shared/payment/PaymentMethods/PaymentMethods';
import { PaymentReassurance } from '@/features/basket/shared/payment/PaymentReassurance/PaymentReassurance';
import { getPaymentChoice, type PaymentChoice } from '@/features/basket/shared/payment/paymentChoice';

/**
 * The index is the first of the four digits, which gives 0881, 1881 and 2881.
 */
const CARDS: SavedCreditCard[] = ['MasterCard', 'Maestro', 'Discover'].map((brand, index) => ({
  stripe_id: brand,
  brand,
  last_4: `${index}881`,
  exp_month: 3,
  exp_year: 2030,
  removable: true,
}));

type Example = Partial<ComponentProps<typeof PaymentMethods>>;

const EXAMPLES: Example[] = [
  { creditCards: CARDS, canPayWithApplePay: true },
  { canPayWithApplePay: true },
  {},
  { creditCardsError: new Error('Erreur de connexion') },
];

function Picker({ creditCards = [], canPayWithApplePay = false, ...props }: Example) {
  const [chosen, setChosen] = useState<PaymentChoice>({});
  // The stored choice starts empty and may stay so: getPaymentChoice works out what to show as
  // selected from it and from the available means.
  const { method, creditCardId } = getPaymentChoice(chosen, { creditCards, canPayWithApplePay });
  return (
    <PaymentMethods
      {...props}
      creditCards={creditCards}
      creditCardsError={props.creditCardsError}
      isCreditCardsLoading={false}
      canPayWithApplePay={canPayWithApplePay}
      selectedPaymentMethod={method}
      selectedExistingCreditCardId={creditCardId}
      onPaymentMethodChange={(next) => (card) =>
        setChosen({ method: next, creditCardId: card?.paymentMethodId })
      }
      setNewCreditCardForm={() => {}}
    />
  );
}

/**
 * The JSON of an example is its key, so examples must differ in it. An Error becomes {} there: two
 * examples that differ only in the error message would collide.
 */
export const Payments = () => (
  <SafeAreaProvider>
    <View style={{ gap: 40 }}>
      {EXAMPLES.map((example) => (
        <Picker key={JSON.stringify(example)} {...example} />
      ))}
      <PaymentReassurance isRecurring={false} />
      <PaymentReassurance isRecurring />
    </View>
  </SafeAreaProvider>
);
