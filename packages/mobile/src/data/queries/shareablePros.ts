import { useQuery } from '@tanstack/react-query';
import type { ShareablePro } from '@tolvik/common/pros/types';
import { get } from '@/data/http/client';

export const SHAREABLE_PROS_QUERY_KEY = ['pro_accounts', 'shareable'];

export const useShareableProsQuery = () =>
  useQuery({
    queryKey: SHAREABLE_PROS_QUERY_KEY,
    queryFn: () => get<ShareablePro[]>('/customer/pro_accounts/shareable'),
  });
