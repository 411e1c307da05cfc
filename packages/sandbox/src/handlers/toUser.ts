import type { UserRecord } from '@tolvik/common/user';
import type { Account } from '../accounts.ts';
import { isAccepted, isWaiting } from '../bookings/stages.ts';
import type { Memory } from '../memory.ts';

/** The customer in the format of the API. */
export const toUser = ({ user }: Account, { potentials, orders }: Memory): UserRecord => {
  const isTheirs = ({ customer }: { customer: string }) => customer === user.public_id;
  return {
    ...user,
    has_pending_orders:
      potentials.filter(isTheirs).some(isWaiting) || orders.filter(isTheirs).some(isAccepted),
  };
};
