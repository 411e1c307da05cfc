import { useQuery } from '@tanstack/react-query';
import type { AddressDetail, AddressSuggestion } from '@tolvik/common/addressDetail';
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from '@/data/config/buildConfig';

/** The service has two sorts of keys, each with a parameter of its own. */
type KeyOptions = { apiKey: string } | { privateKey: string };

const MIN_KEYWORD_LENGTH = 5;
const COUNTRY_FILTERS: Record<Country, string> = { FR: 'country:fr-fr', GB: 'country:gb' };

const toKeyParameter = (options: KeyOptions): Record<string, string> =>
  'privateKey' in options ? { private_key: options.privateKey } : { key: options.apiKey };

/** Straight to the service, without the headers and the token of the marketplace. */
const search = async <Answer>(path: string, query: Record<string, string>, signal: AbortSignal) => {
  const response = await fetch(`${buildConfig.WOOSMAP_API_URL}${path}?${new URLSearchParams(query)}`, {
    signal,
  });
  return (await response.json()) as Answer | null;
};

const fetchSuggestions = async (keyword: string, keyOptions: KeyOptions, signal: AbortSignal) => {
  const answer = await search<{ localities?: AddressSuggestion[] }>(
    '/localities/autocomplete/',
    {
      input: keyword,
      components: COUNTRY_FILTERS[getCurrentCountry()],
      types: 'address',
      ...toKeyParameter(keyOptions),
    },
    signal,
  );
  return answer?.localities ?? [];
};

const fetchDetail = async (publicId: string, keyOptions: KeyOptions, signal: AbortSignal) => {
  const answer = await search<{ result?: AddressDetail }>(
    '/localities/details',
    { public_id: publicId, ...toKeyParameter(keyOptions) },
    signal,
  );
  return answer?.result ?? null;
};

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
