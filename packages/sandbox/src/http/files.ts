import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { type Answer, answer } from './answer.ts';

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

/** An answer that is no JSON. The type is that of a file with such a name. */
export const fileAnswer = (name: string, content: Buffer | string, status = 200): Answer =>
  answer(status, Buffer.from(content), {
    'content-type': TYPES[extname(name)] ?? 'application/octet-stream',
  });

/** A file of the folder, never one outside it. */
export const readFolder = async (folder: string, path: string): Promise<Answer | undefined> => {
  const file = join(folder, path);
  if (!file.startsWith(resolve(folder) + sep)) return;
  try {
    return fileAnswer(file, await readFile(file));
  } catch {
    return;
  }
};
