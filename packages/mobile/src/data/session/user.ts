import type { PostalAddress } from '@tolvik/common/address';
import type { Country } from '@tolvik/common/country';
import type { Salutation } from '@tolvik/common/texts/translate';

export type Membership = {
  public_id: string;
  /** Bought, or granted with a recurring cleaning. */
  origin: 'paid' | 'recurrent';
  status: 'active' | 'requested';
  created_at: string;
  has_subscription_id: boolean;
};

/** The signed-in customer, as the marketplace knows them. It is stored as received and sent back whole. */
export type User = PostalAddress & {
  public_id: string;
  email: string;
  salutation: Salutation;
  first_name: string;
  last_name: string;
  phone?: string | null;
  date_of_birth?: string | null;
  company?: string | null;
  country_code: Country;
  has_pending_orders?: boolean;
  pro_account?: unknown;
  membership?: Membership | null;
  sponsorship?: { code: string } | null;
  last_order_review?: { order_id: string; tolvik_rate: number } | null;
  tolvik_care_pairing_initialized?: boolean;
  /** The push subscription of this phone, as recorded when the session began. */
  one_signal_user_id?: string | null;
  /** Where the last request made on this phone takes place. */
  last_potential_zip_code?: string;
};
