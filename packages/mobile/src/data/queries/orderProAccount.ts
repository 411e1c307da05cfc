/*
 * Loads the pro account of an order, cached by the order's public id, and renames the query's
 * fields for the caller.
 */
import { useQuery } from '@tanstack/react-query';
import { orders } from '@/data/endpoints/orders';

export const useGetOrderProAccountQuery = ({ publicId }: { publicId: string }) => {
  const { data, error, isPending } = useQuery({
    queryKey: ['orders', publicId, 'pro_account'],
    queryFn: async () => (await orders.getProAccount(publicId)).data,
  });
  return { proAccount: data, proAccountError: error, isProAccountLoading: isPending };
};
