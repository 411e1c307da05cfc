/** A card with which the customer paid before. */
export type SavedCreditCard = {
  /** The payment method at the payment service. */
  stripe_id: string;
  /** Other brands are possible; they have no icon. */
  brand: 'CB' | 'MasterCard' | 'Visa' | 'American Express' | 'Maestro' | (string & {});
  last_4: string;
  exp_month: number;
  exp_year: number;
  removable: boolean;
};
