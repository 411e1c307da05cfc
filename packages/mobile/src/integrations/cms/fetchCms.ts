import { NoResponseError } from '@/core/http/ApiError';
import { networkErrorText } from '@/core/http/errorTexts';
import { fetchWithTimeout } from '@/core/http/fetchWithTimeout';

const TIMEOUT_MS = 30_000;

/** Like `fetch`, but with a time limit, and without a connection its error has a message for the customer. */
export const fetchCms = async (url: string, options: RequestInit = {}) => {
  try {
    return await fetchWithTimeout(url, { ...options, timeout: TIMEOUT_MS }, (response) => response);
  } catch (error) {
    throw new NoResponseError(networkErrorText(), error);
  }
};
