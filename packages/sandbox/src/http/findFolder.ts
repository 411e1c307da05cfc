import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * Looks for a folder of the repository, from the working directory upwards. `import.meta.dirname` is not
 * available, because Jest compiles this package to CommonJS.
 */
export const findFolder = (path: string, from = process.cwd()): string | undefined => {
  const folder = join(from, path);
  if (existsSync(folder)) return folder;
  return dirname(from) === from ? undefined : findFolder(path, dirname(from));
};
