import { withTimeout } from './withTimeout';

/** The default of iOS. Android has no time limit of its own. */
const DEFAULT_TIMEOUT_MS = 60_000;

export type TimedRequest = RequestInit & {
  /** In milliseconds. Includes reading the body, since a response can stop half-way. */
  timeout?: number;
};

export const fetchWithTimeout = async <Content>(
  url: string,
  { timeout = DEFAULT_TIMEOUT_MS, signal, ...options }: TimedRequest,
  read: (response: Response) => Content | Promise<Content>,
) => {
  const controller = new AbortController();
  const abort = () => controller.abort();
  signal?.addEventListener('abort', abort);
  try {
    const request = fetch(url, { ...options, signal: controller.signal });
    return await withTimeout(request.then(read), timeout);
  } catch (error) {
    // Closes the connection of a request that is still running.
    abort();
    throw error;
  } finally {
    signal?.removeEventListener('abort', abort);
  }
};
