import { buildConfig } from '@/core/config/buildConfig';
import { fetchWithTimeout } from '@/core/http/fetchWithTimeout';
import { buildUrl } from '@/core/http/url';

const TIMEOUT_MS = 5000;

let apiKey: string | undefined;

export const setIpApiKey = (key: string) => {
  apiKey = key;
};

/** Finds the customer's country by IP address. Never throws: the result is empty if the request fails. */
export const geolocation = {
  get: async (): Promise<{ countryCode?: string }> => {
    if (!apiKey) return {};
    try {
      const url = buildUrl(buildConfig.IP_API_URL, '/json/', { key: apiKey });
      const place = await fetchWithTimeout(url, { timeout: TIMEOUT_MS }, (response) => response.json());
      return place ?? {};
    } catch {
      return {};
    }
  },
};
