import type { User } from './user';

type Member = Pick<User, 'membership'> | null | undefined;

/** The customer pays for the club each month. */
export const hasPaidMembership = (user: Member) => user?.membership?.origin === 'paid';

/** The customer is in the club for as long as a recurring cleaning goes on. */
export const hasRecurrentMembership = (user: Member) => user?.membership?.origin === 'recurrent';

export const hasMembership = (user: Member) => hasPaidMembership(user) || hasRecurrentMembership(user);
