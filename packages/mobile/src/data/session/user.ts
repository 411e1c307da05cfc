import type { UserRecord } from '@tolvik/common/user';

/** The signed-in customer. What the marketplace tells is stored as received and sent back whole. */
export type User = UserRecord & {
  /** The push subscription of this phone, as recorded when the session began. */
  one_signal_user_id?: string | null;
  /** Where the last request made on this phone takes place. */
  last_potential_zip_code?: string;
};
