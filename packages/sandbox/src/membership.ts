import type { Account } from './accounts.ts';
import { now } from './clock.ts';
import { newId } from './newId.ts';

/** A regular cleaning makes its customer a member, for as long as it lasts. */
export const grantRecurrentMembership = (account?: Account) => {
  if (!account || account.user.membership) return;
  account.user.membership = {
    public_id: newId('mem'),
    origin: 'recurrent',
    status: 'active',
    created_at: now(account.user.country_code),
    has_subscription_id: false,
  };
};

export const endRecurrentMembership = (account?: Account) => {
  if (account?.user.membership?.origin === 'recurrent') account.user.membership = null;
};

/** Asked for along with a booking; the first debit makes it active. */
export const requestMembership = ({ user }: Account) => {
  user.membership ??= {
    public_id: newId('mem'),
    origin: 'paid',
    status: 'requested',
    created_at: now(user.country_code),
    // The payment service knows the customer from the first debit on.
    has_subscription_id: false,
  };
};
