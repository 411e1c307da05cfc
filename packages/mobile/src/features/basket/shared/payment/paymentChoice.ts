import { localDateTime } from '@tolvik/common/dates/localDateTime';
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

/** A card can be used until the end of its last month. */
const isValid = ({ exp_year, exp_month }: SavedCreditCard) => {
  const now = localDateTime();
  return exp_year > now.year() || (exp_year === now.year() && exp_month > now.month());
};

/** The chosen payment method if it is still available, otherwise the newest saved card, if possible a valid one. */
export const getPaymentChoice = (chosen: PaymentChoice, available: AvailableMethods): PaymentChoice => {
  if (isAvailable(chosen, available)) return chosen;
  const { creditCards = [] } = available;
  const newestCard = creditCards.findLast(isValid) ?? creditCards.at(-1);
  return newestCard ? { method: 'existing_credit_card', creditCardId: newestCard.stripe_id } : {};
};
