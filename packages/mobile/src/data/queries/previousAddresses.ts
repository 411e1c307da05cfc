import { useQuery } from '@tanstack/react-query';
import type { PostalAddress } from '@tolvik/common/address';
import { get } from '@/data/http/client';

const fetchPreviousAddresses = async () =>
  (await get<{ data: PostalAddress[] }>('/customer/previous_addresses')).data;

/** Where the signed-in customer booked before. */
export const useGetPreviousAddressesQuery = ({ enabled = true } = {}) => {
  const { data, error } = useQuery({
    queryKey: ['previous_addresses'],
    queryFn: fetchPreviousAddresses,
    enabled,
  });
  return { previousAddresses: enabled ? data : undefined, previousAddressesError: error ?? undefined };
};
