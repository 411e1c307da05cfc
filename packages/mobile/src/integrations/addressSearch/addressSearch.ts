import type { AddressDetail, AddressSuggestion } from '@tolvik/common/addressDetail';
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from '@/data/config/buildConfig';
import { fetchWithTimeout } from '@/data/http/fetchWithTimeout';

/** The service has two sorts of keys, each with a parameter of its own. */
export type KeyOptions = { apiKey: string } | { privateKey: string };

const COUNTRY_FILTERS: Record<Country, string> = { FR: 'country:fr-fr', GB: 'country:gb' };

const toKeyParameter = (options: KeyOptions): Record<string, string> =>
  'privateKey' in options ? { private_key: options.privateKey } : { key: options.apiKey };

/** Straight to the service, without the headers and the token of the marketplace. */
const search = <Answer>(path: string, query: Record<string, string>, signal: AbortSignal) =>
  fetchWithTimeout(
    `${buildConfig.WOOSMAP_API_URL}${path}?${new URLSearchParams(query)}`,
    { signal },
    (response): Promise<Answer | null> => response.json(),
  );

export const fetchSuggestions = async (keyword: string, keyOptions: KeyOptions, signal: AbortSignal) => {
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

export const fetchDetail = async (publicId: string, keyOptions: KeyOptions, signal: AbortSignal) => {
  const answer = await search<{ result?: AddressDetail }>(
    '/localities/details',
    { public_id: publicId, ...toKeyParameter(keyOptions) },
    signal,
  );
  return answer?.result ?? null;
};
