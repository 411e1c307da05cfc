/*
 * Caches the shareable pros under an exported key, so other modules can reach the list.
 */
import { useQuery } from '@tanstack/react-query';
import { proAccounts } from '@/data/endpoints/proAccounts';

export const SHAREABLE_PROS_QUERY_KEY = ['pro_accounts', 'shareable'];

export const useShareableProsQuery = () =>
  useQuery({ queryKey: SHAREABLE_PROS_QUERY_KEY, queryFn: proAccounts.getShareable });
