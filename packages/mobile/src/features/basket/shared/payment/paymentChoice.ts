import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';

export type PaymentMethod = 'existing_credit_card' | 'new_credit_card' | 'apple_pay';

/** `creditCardId` is the id of a saved card. Without `method`, the customer has to enter a new card. */
export type PaymentChoice = { method?: PaymentMethod; creditCardId?: string };

type AvailableMethods = { creditCards?: SavedCreditCard[]; canPayWithApplePay: boolean };

const isAvailable = (
  { method, creditCardId }: PaymentChoice,
  { creditCards = [], canPayWithApplePay }: AvailableMethods,
) => {
  if (method === 'existing_credit_card')
    return creditCards.some(({ stripe_id }) => stripe_id === creditCardId);
  return method === 'new_credit_card' || (method === 'apple_pay' && canPayWithApplePay);
};

/** The chosen payment method if it is still available, otherwise the newest saved card. */
export const getPaymentChoice = (chosen: PaymentChoice, available: AvailableMethods): PaymentChoice => {
  if (isAvailable(chosen, available)) return chosen;
  const newestCard = available.creditCards?.at(-1);
  return newestCard ? { method: 'existing_credit_card', creditCardId: newestCard.stripe_id } : {};
};
