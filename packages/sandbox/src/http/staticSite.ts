import { extname } from 'node:path';
import { readFolder } from './files.ts';
import type { Head } from './incoming.ts';
import { decode } from './routes.ts';

/** A file of the site. Any other page of it is drawn by the app itself, from index.html. */
export const readSite = async (folder: string, { method, path, isApi }: Head) => {
  if (isApi || method !== 'GET') return;
  const file = await readFolder(folder, decode(path));
  return file ?? (extname(path) === '' ? readFolder(folder, 'index.html') : undefined);
};
