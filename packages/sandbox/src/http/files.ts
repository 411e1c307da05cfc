import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { Head } from './readRequest.ts';
import { type HttpResponse, respond } from './response.ts';
import { decode } from './routes.ts';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The browser build puts a hash of the content into some file names: such files can be cached forever. */
const isNamedAfterContent = (name: string) => /[.-][0-9a-f]{32}\./.test(name);

/** A response other than JSON. The content type follows from the file extension. */
export const fileResponse = (name: string, content: Buffer | string, status = 200): HttpResponse =>
  respond(status, Buffer.from(content), {
    'content-type': TYPES[extname(name)] ?? 'application/octet-stream',
    'cache-control': isNamedAfterContent(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });

/** Reads a file of the folder. Paths that lead outside the folder are refused. */
export const readFolder = async (folder: string, path: string): Promise<HttpResponse | undefined> => {
  const root = resolve(folder);
  const file = join(root, path);
  if (!file.startsWith(root + sep)) return;
  try {
    return fileResponse(file, await readFile(file));
  } catch {
    return;
  }
};

/** A file of the browser build. Paths without a file extension get index.html, where the app does the routing. */
export const readSite = async (folder: string, { method, path, isApi }: Head) => {
  if (isApi || method !== 'GET') return;
  const file = await readFolder(folder, decode(path));
  return file ?? (extname(path) === '' ? readFolder(folder, 'index.html') : undefined);
};
