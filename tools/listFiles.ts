import { type GlobOptionsWithoutFileTypes, globSync } from 'node:fs';
import path from 'node:path';

/** Like `globSync`, but with `/` in the paths on Windows too. */
export const listFiles = (pattern: string, options: GlobOptionsWithoutFileTypes) =>
  globSync(pattern, options).map((file) => file.replaceAll(path.sep, '/'));
