import { useQuery } from '@tanstack/react-query';
import { fetchDetail, fetchSuggestions, type KeyOptions } from '@/integrations/addressSearch/addressSearch';

const MIN_KEYWORD_LENGTH = 5;

/** While a new list is on its way the last one stays, so that it does not flicker at each letter. */
export const useAddressQuery = (keyword: string, keyOptions: KeyOptions) =>
  useQuery({
    queryKey: ['address', keyword, keyOptions],
    queryFn: ({ signal }) => fetchSuggestions(keyword, keyOptions, signal),
    enabled: keyword.length >= MIN_KEYWORD_LENGTH,
    placeholderData: (last) => (keyword ? last : undefined),
  });

export const useAddressDetailQuery = (publicId: string | undefined, keyOptions: KeyOptions) => {
  const { data } = useQuery({
    queryKey: ['address_detail', publicId, keyOptions],
    queryFn: ({ signal }) => (publicId ? fetchDetail(publicId, keyOptions, signal) : null),
    enabled: Boolean(publicId),
  });
  return { addressDetail: data ?? undefined };
};
