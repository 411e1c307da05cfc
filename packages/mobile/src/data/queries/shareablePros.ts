import { useQuery } from '@tanstack/react-query';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { ProAccount } from '@tolvik/common/pros/types';
import { get } from '@/data/http/client';

/** A pro who came to the customer, and whom the customer can recommend. */
export type ShareablePro = Pick<ProAccount, 'first_name' | 'gender' | 'profile_picture'> & {
  reference: string;
  average_rating: number | null;
  user_orders_count: number;
  profile_url: string;
  universes: UniverseReference[];
};

export const SHAREABLE_PROS_QUERY_KEY = ['pro_accounts', 'shareable'];

export const useShareableProsQuery = () =>
  useQuery({
    queryKey: SHAREABLE_PROS_QUERY_KEY,
    queryFn: () => get<ShareablePro[]>('/customer/pro_accounts/shareable'),
  });
