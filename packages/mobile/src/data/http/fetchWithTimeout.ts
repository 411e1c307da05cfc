const DEFAULT_TIMEOUT_MS = 8000;

export type TimedRequest = RequestInit & { timeout?: number };

export const fetchWithTimeout = async (
  url: string,
  { timeout = DEFAULT_TIMEOUT_MS, ...options }: TimedRequest = {},
) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    return await fetch(url, { ...options, signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
};
