import type { UserRecord } from '@tolvik/common/user';

/** The signed-in customer. */
export type User = UserRecord & {
  /** The push subscription of this phone at the start of the session. */
  one_signal_user_id?: string | null;
  /** The postcode of the last booking request from this phone. */
  last_potential_zip_code?: string;
};
