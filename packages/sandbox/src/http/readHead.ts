import type { IncomingMessage } from 'node:http';
import { readQuery } from './read.ts';

const API_ROOT = '/api/v1';

/** The parts of a request that are known before its body is read. */
export const readHead = (request: IncomingMessage) => {
  const method = request.method ?? 'GET';
  const origin = `http://${request.headers.host ?? '127.0.0.1'}`;
  const url = new URL(request.url ?? '/', origin);
  const isApi = url.pathname.startsWith(`${API_ROOT}/`);
  return {
    method,
    origin,
    isApi,
    /** Without the prefix of the API, such as "/config". */
    path: isApi ? url.pathname.slice(API_ROOT.length) : url.pathname,
    /** The original path, with its query. */
    url: request.url ?? '/',
    query: readQuery(url.searchParams),
    headers: Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
    ),
  };
};

export type Head = ReturnType<typeof readHead>;

export type ReceivedRequest = Pick<Head, 'method' | 'path' | 'url' | 'query' | 'headers'> & { body: unknown };
