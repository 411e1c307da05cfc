import { NoResponseError } from '@/core/http/ApiError';
import { networkErrorText } from '@/core/http/errorTexts';
import { fetchWithTimeout } from '@/core/http/fetchWithTimeout';

/** Like `fetch`, but with a time limit, and with an error message for the customer if there is no response. */
export const fetchCms = async (url: string, options: RequestInit = {}) => {
  try {
    return await fetchWithTimeout(url, options, (response) => response);
  } catch (error) {
    throw new NoResponseError(networkErrorText(), error);
  }
};
