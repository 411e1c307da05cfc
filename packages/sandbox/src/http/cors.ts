const LOOPBACK = /^https?:\/\/(localhost|[\w-]+\.localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Only pages on localhost may call the sandbox and read the headers that carry a session. */
export const corsHeaders = (origin: string | undefined, wantedHeaders: string | undefined) => {
  const headers: Record<string, string> = { vary: 'Origin' };
  if (!origin || !LOOPBACK.test(origin)) return headers;
  return {
    ...headers,
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE, OPTIONS',
    'access-control-allow-headers': wantedHeaders ?? '*',
    'access-control-expose-headers': 'authorization, x-set-cookie',
    'access-control-max-age': '600',
  };
};
