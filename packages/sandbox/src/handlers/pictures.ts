import { dirname } from 'node:path';
import { readFolder } from '../http/files.ts';
import { findFolder } from '../http/findFolder.ts';
import { type Handlers, respond } from '../http/response.ts';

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
