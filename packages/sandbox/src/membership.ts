import type { Account } from './accounts.ts';
import { isForMembers, pricedOn } from './bookings/price.ts';
import { upcomingSessionsOf } from './bookings/stages.ts';
import { now } from './clock.ts';
import type { Memory } from './memory.ts';
import { newId } from './newId.ts';

/** A regular cleaning includes a free membership, which also replaces a paid one before its first debit. */
export const grantRecurrentMembership = (account?: Account) => {
  if (!account || account.user.membership?.status === 'active') return;
  account.user.membership = {
    public_id: newId('mem'),
    origin: 'recurrent',
    status: 'active',
    created_at: now(account.user.country_code),
    has_subscription_id: false,
  };
};

/** Ends the membership, and with it the lower prices of all upcoming sessions. */
export const leaveClub = (state: Pick<Memory, 'potentials' | 'orders'>, { user }: Account) => {
  user.membership = null;
  for (const potential of state.potentials.filter(({ customer }) => customer === user.public_id))
    for (const booking of [potential, ...upcomingSessionsOf(state, potential.public_id)])
      if (isForMembers(booking.details))
        booking.details = pricedOn({ ...booking.details, has_membership: false }, potential.created_at);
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
