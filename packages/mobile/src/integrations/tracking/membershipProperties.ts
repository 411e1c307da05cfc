import type { Customer } from '@/integrations/customer';

/** Left out for whoever is not in the club. */
export const getMembershipProperties = (user?: Pick<Customer, 'membership'> | null) => ({
  membershipStatus: user?.membership?.status,
  membershipOrigin: user?.membership?.origin,
  membershipCreatedAt: user?.membership?.created_at,
});
