import { useQuery } from '@tanstack/react-query';
import { administrativeDocuments } from '@/data/endpoints/administrativeDocuments';

export const useAdministrativeDocumentsQuery = () => {
  const { data, error, refetch } = useQuery({
    queryKey: ['administrative_documents'],
    queryFn: async () => (await administrativeDocuments.get()).data,
  });
  return { documents: data, documentsError: error ?? undefined, refetchDocuments: refetch };
};
