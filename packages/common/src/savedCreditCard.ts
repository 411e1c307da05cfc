/** A card that was saved with an earlier payment. */
export type SavedCreditCard = {
  /** The id of the payment method at Stripe. */
  stripe_id: string;
  /** The server may send other brands, which have no icon. */
  brand: 'CB' | 'MasterCard' | 'Visa' | 'American Express' | 'Maestro' | (string & {});
  last_4: string;
  exp_month: number;
  exp_year: number;
  removable: boolean;
};
