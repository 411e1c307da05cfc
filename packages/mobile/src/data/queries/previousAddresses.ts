import { useQuery } from '@tanstack/react-query';
import { previousAddresses } from '@/data/endpoints/previousAddresses';

/** The addresses of the customer's earlier bookings. */
export const useGetPreviousAddressesQuery = ({ enabled = true } = {}) => {
  const { data, error } = useQuery({
    queryKey: ['previous_addresses'],
    queryFn: async () => (await previousAddresses.getAll()).data,
    enabled,
  });
  return { previousAddresses: enabled ? data : undefined, previousAddressesError: error ?? undefined };
};
