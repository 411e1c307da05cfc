import type { Account } from './accounts.ts';
import { now } from './clock.ts';
import { newId } from './newId.ts';

/** A regular cleaning includes a free membership. */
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

/** The customer asked for the membership in a booking request. The first debit activates it. */
export const requestMembership = ({ user }: Account) => {
  user.membership ??= {
    public_id: newId('mem'),
    origin: 'paid',
    status: 'requested',
    created_at: now(user.country_code),
    // The subscription is created with the first debit.
    has_subscription_id: false,
  };
};
