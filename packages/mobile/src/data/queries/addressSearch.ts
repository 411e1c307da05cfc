import { useQuery } from '@tanstack/react-query';
import { fetchDetail, fetchSuggestions, type KeyOptions } from '@/integrations/addressSearch/addressSearch';

const MIN_KEYWORD_LENGTH = 5;

/** Keeps the previous suggestions while the new ones load, so that the list does not flicker at each typed letter. */
export const useAddressQuery = (keyword: string, keyOptions: KeyOptions) =>
  useQuery({
    queryKey: ['address', keyword, keyOptions],
    queryFn: ({ signal }) => fetchSuggestions(keyword, keyOptions, signal),
    enabled: keyword.length >= MIN_KEYWORD_LENGTH,
    placeholderData: (previous) => (keyword ? previous : undefined),
  });

/** The data is null if the service does not know the place. */
export const useAddressDetailQuery = (publicId: string | undefined, keyOptions: KeyOptions) =>
  useQuery({
    queryKey: ['address_detail', publicId, keyOptions],
    queryFn: ({ signal }) => (publicId ? fetchDetail(publicId, keyOptions, signal) : null),
    enabled: Boolean(publicId),
  });
