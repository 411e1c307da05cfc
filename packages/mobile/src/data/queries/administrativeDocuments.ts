import { useQuery } from '@tanstack/react-query';
import type { AdministrativeDocuments } from '@tolvik/common/administrativeDocuments';
import { get } from '@/data/http/client';

export const useAdministrativeDocumentsQuery = () => {
  const { data, error, refetch } = useQuery({
    queryKey: ['administrative_documents'],
    queryFn: async () =>
      (await get<{ data: AdministrativeDocuments }>('/customer/administrative_documents')).data,
  });
  return { documents: data, documentsError: error ?? undefined, refetchDocuments: refetch };
};
