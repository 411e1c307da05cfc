import type { User } from './user';

type Member = Pick<User, 'membership'> | null | undefined;

/** The customer pays a monthly fee for the club. */
export const hasPaidMembership = (user: Member) => user?.membership?.origin === 'paid';

/** The customer is in the club for the duration of a recurring cleaning. */
export const hasRecurrentMembership = (user: Member) => user?.membership?.origin === 'recurrent';

export const hasMembership = (user: Member) => hasPaidMembership(user) || hasRecurrentMembership(user);
