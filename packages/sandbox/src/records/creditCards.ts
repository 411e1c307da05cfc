/*
 * Makes card records whose expiry year moves with the clock; savedCards starts from newCard and
 * overrides brand, digits and month.
 */
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';

/** A saved card, as the payment service describes it. */
export type CreditCard = Omit<SavedCreditCard, 'removable'> & { customer: string };

/**
 * A card made in 2025 gets 2028 as its expiry year.
 */
const VALID_YEARS = 3;

export const newCard = (customer: string, stripe_id: string): CreditCard => ({
  customer,
  stripe_id,
  brand: 'Visa',
  last_4: '4242',
  exp_month: 12,
  exp_year: new Date().getUTCFullYear() + VALID_YEARS,
});

export const savedCards = (): CreditCard[] => [
  { ...newCard('cus_camille', 'pm_camille'), brand: 'CB', last_4: '1881', exp_month: 3 },
  { ...newCard('cus_oliver', 'pm_oliver'), brand: 'MasterCard', last_4: '4444', exp_month: 9 },
];
