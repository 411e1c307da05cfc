import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { readFolder } from '../http/files.ts';
import { type Handlers, respond } from '../http/response.ts';

/**
 * Looks for a folder of the repository, from the working directory upwards. `import.meta.dirname` is not
 * available, because Jest compiles this package to CommonJS.
 */
const findFolder = (path: string, from = process.cwd()): string | undefined => {
  const folder = join(from, path);
  if (existsSync(folder)) return folder;
  return dirname(from) === from ? undefined : findFolder(path, dirname(from));
};

const PATH = 'packages/sandbox/pictures';
const FOLDER = findFolder(PATH) ?? findFolder(PATH, dirname(process.argv[1] ?? '/'));

const picture = async (path = '') =>
  (FOLDER && /\.(png|svg)$/.test(path) && (await readFolder(FOLDER, path))) ||
  respond(404, { error: `There is no picture ${path}` });

export const pictures: Handlers = {
  'GET /pictures/*': ({ params }) => picture(params.rest),

  /** The image service: its path ends with the URL of the picture. Returns the picture uncropped. */
  'GET /v7/*': ({ params }) => picture(params.rest?.split('/pictures/')[1]),
};
