import type { AddressDetail, AddressSuggestion } from '@tolvik/common/addressDetail';
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from '@/core/config/buildConfig';
import { fetchWithTimeout } from '@/core/http/fetchWithTimeout';
import { buildUrl } from '@/core/http/url';

/** The service accepts two kinds of keys, each in its own query parameter. */
export type KeyOptions = { apiKey: string } | { privateKey: string };

const COUNTRY_FILTERS: Record<Country, string> = { FR: 'country:fr-fr', GB: 'country:gb' };

const toKeyParameter = (options: KeyOptions): Record<string, string> =>
  'privateKey' in options ? { private_key: options.privateKey } : { key: options.apiKey };

/** Does not use our HTTP client: the service must not receive the headers and the token for our server. */
const search = <Result>(path: string, query: Record<string, string>, signal: AbortSignal) =>
  fetchWithTimeout(
    buildUrl(buildConfig.WOOSMAP_API_URL, path, query),
    { signal },
    (response): Promise<Result | null> => response.json(),
  );

export const fetchSuggestions = async (keyword: string, keyOptions: KeyOptions, signal: AbortSignal) => {
  const body = await search<{ localities?: AddressSuggestion[] }>(
    '/localities/autocomplete/',
    {
      input: keyword,
      components: COUNTRY_FILTERS[getCurrentCountry()],
      types: 'address',
      ...toKeyParameter(keyOptions),
    },
    signal,
  );
  return body?.localities ?? [];
};

export const fetchDetail = async (publicId: string, keyOptions: KeyOptions, signal: AbortSignal) => {
  const body = await search<{ result?: AddressDetail }>(
    '/localities/details',
    { public_id: publicId, ...toKeyParameter(keyOptions) },
    signal,
  );
  return body?.result ?? null;
};
