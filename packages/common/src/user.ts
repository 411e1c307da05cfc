import type { PostalAddress } from './address';
import type { Country } from './country';
import type { Salutation } from './texts/translate';

export type Membership = {
  public_id: string;
  /** "paid" was bought, "recurrent" comes with a recurring cleaning. */
  origin: 'paid' | 'recurrent';
  status: 'active' | 'requested';
  created_at: string;
  has_subscription_id?: boolean | null;
};

/** A customer, as the server sends it. */
export type UserRecord = PostalAddress & {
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
};
