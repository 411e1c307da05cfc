import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';

export type PaymentMethod = 'existing_credit_card' | 'new_credit_card' | 'apple_pay';

/** `creditCardId` names the saved card. Without a method, a new card is the only way to pay. */
export type PaymentChoice = { method?: PaymentMethod; creditCardId?: string };

type Offer = { creditCards?: SavedCreditCard[]; canPayWithApplePay: boolean };

const isOnOffer = (
  { method, creditCardId }: PaymentChoice,
  { creditCards = [], canPayWithApplePay }: Offer,
) => {
  if (method === 'existing_credit_card')
    return creditCards.some(({ stripe_id }) => stripe_id === creditCardId);
  return method === 'new_credit_card' || (method === 'apple_pay' && canPayWithApplePay);
};

/** What the customer chose, as long as it is on offer; otherwise their newest card. */
export const getPaymentChoice = (chosen: PaymentChoice, offer: Offer): PaymentChoice => {
  if (isOnOffer(chosen, offer)) return chosen;
  const newestCard = offer.creditCards?.at(-1);
  return newestCard ? { method: 'existing_credit_card', creditCardId: newestCard.stripe_id } : {};
};
