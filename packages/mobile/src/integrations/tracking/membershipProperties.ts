import type { CustomerIdentity } from '@/integrations/customerIdentity';

/** All `undefined` for customers who are not in the club. */
export const getMembershipProperties = (user?: Pick<CustomerIdentity, 'membership'> | null) => ({
  membershipStatus: user?.membership?.status,
  membershipOrigin: user?.membership?.origin,
  membershipCreatedAt: user?.membership?.created_at,
});
