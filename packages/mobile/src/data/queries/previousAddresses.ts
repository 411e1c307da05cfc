/*
 * Fetches one list under a fixed key, so the components that use the hook share it. Without an
 * error, callers get `undefined` instead of null.
 */
import { useQuery } from '@tanstack/react-query';
import { previousAddresses } from '@/data/endpoints/previousAddresses';

/** The addresses of the customer's earlier bookings. */
export const useGetPreviousAddressesQuery = () => {
  const { data, error } = useQuery({
    queryKey: ['previous_addresses'],
    queryFn: async () => (await previousAddresses.getAll()).data,
  });
  return { previousAddresses: data, previousAddressesError: error ?? undefined };
};
