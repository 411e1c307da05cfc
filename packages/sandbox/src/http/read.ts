import type { IncomingMessage } from 'node:http';
import { HttpError } from './response.ts';

export const readQuery = (search: URLSearchParams) => {
  const query: Record<string, string | string[]> = {};
  for (const key of search.keys()) {
    const values = search.getAll(key);
    query[key.replace(/\[\]$/, '')] = key.endsWith('[]') || values.length > 1 ? values : (values[0] ?? '');
  }
  return query;
};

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
