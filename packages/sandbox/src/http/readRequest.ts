import type { IncomingMessage } from 'node:http';
import { HttpError } from './response.ts';

const API_ROOT = '/api/v1';

const readQuery = (search: URLSearchParams) => {
  const query: Record<string, string | string[]> = {};
  for (const key of search.keys()) {
    const values = search.getAll(key);
    query[key.replace(/\[\]$/, '')] = key.endsWith('[]') || values.length > 1 ? values : (values[0] ?? '');
  }
  return query;
};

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

/** Parses JSON or a multipart form, whose files become `File` objects. */
export const readBody = async (request: IncomingMessage): Promise<unknown> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const body = Buffer.concat(chunks);
  if (body.length === 0) return undefined;
  const type = request.headers['content-type'] ?? '';
  try {
    if (!type.startsWith('multipart/')) return JSON.parse(body.toString());
    const form: unknown = await new Response(body, { headers: { 'content-type': type } }).formData();
    return Object.fromEntries(form as Iterable<[string, unknown]>);
  } catch {
    throw new HttpError(400, { error: 'The body of the request cannot be read' });
  }
};
