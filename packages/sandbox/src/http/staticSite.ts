import { extname } from 'node:path';
import { readFolder } from './files.ts';
import type { Head } from './readHead.ts';
import { decode } from './routes.ts';

/** A file of the browser build. Paths without a file extension get index.html, where the app does the routing. */
export const readSite = async (folder: string, { method, path, isApi }: Head) => {
  if (isApi || method !== 'GET') return;
  const file = await readFolder(folder, decode(path));
  return file ?? (extname(path) === '' ? readFolder(folder, 'index.html') : undefined);
};
