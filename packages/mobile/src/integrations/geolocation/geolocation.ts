import { buildConfig } from '@/data/config/buildConfig';
import { createDeadline } from '@/data/http/deadline';
import { fetchWithTimeout } from '@/data/http/fetchWithTimeout';
import { buildUrl } from '@/data/http/url';

const TIMEOUT_MS = 5000;

let apiKey: string | undefined;

export const setIpApiKey = (key: string) => {
  apiKey = key;
};

/** Where the phone's address is. Not knowing is an answer too: it never fails. */
export const geolocation = {
  get: async (): Promise<{ countryCode?: string }> => {
    if (!apiKey) return {};
    const inTime = createDeadline(TIMEOUT_MS);
    try {
      const url = buildUrl(buildConfig.IP_API_URL, '/json/', { key: apiKey });
      const response = await fetchWithTimeout(url, { method: 'GET', timeout: TIMEOUT_MS });
      return (await inTime(response.json())) ?? {};
    } catch {
      return {};
    }
  },
};
