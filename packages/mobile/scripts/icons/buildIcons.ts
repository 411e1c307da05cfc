/**
 * Writes the drawings of the app's pictograms: `node packages/mobile/scripts/icons/buildIcons.ts`.
 *
 * `drawings.json` gives for each icon, under all its names, the drawing of the Phosphor set that it takes. To give an icon
 * a drawing of our own, save it beside this script as `own/<first name>.svg`: a square made of filled paths.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import svgpath from 'svgpath';
import drawings from './drawings.json' with { type: 'json' };

const EM = 1024;
const OUTPUT = path.join(import.meta.dirname, '../../src/ui/icons/iconSelection.ts');

type Drawing = { body: string; size: number };
type IconSet = { height: number; icons: Record<string, { body: string }> };

const phosphor: IconSet = createRequire(import.meta.url)('@iconify-json/ph/icons.json');

const readOwnDrawing = (file: string): Drawing => {
  const body = readFileSync(file, 'utf8');
  const size = /viewBox="0 0 (\d+) \1"/.exec(body)?.[1];
  if (!size) throw new Error(`${file} is not drawn in a square that begins at 0 0`);
  return { body, size: Number(size) };
};

const findDrawing = (names: string, phosphorName: string): Drawing => {
  const own = path.join(import.meta.dirname, 'own', `${names.split(', ')[0]}.svg`);
  if (existsSync(own)) return readOwnDrawing(own);
  const icon = phosphor.icons[phosphorName];
  if (!icon) throw new Error(`The set has no drawing "${phosphorName}" for ${names}`);
  return { body: icon.body, size: phosphor.height };
};

const toRecord = ([names, phosphorName]: [string, string]) => {
  const { body, size } = findDrawing(names, phosphorName);
  const paths = [...body.matchAll(/\sd="([^"]+)"/g)].map(([, data = '']) =>
    svgpath(data)
      .scale(EM / size)
      .round(0)
      .toString(),
  );
  return `  { properties: { name: '${names}' }, icon: { paths: ${JSON.stringify(paths).replaceAll('"', "'")} } },`;
};

const source = `/** Made by scripts/icons/buildIcons.ts from scripts/icons/drawings.json: change the icons there. */
export const iconSelection = { icons: [
${Object.entries(drawings).map(toRecord).join('\n')}
] } as const;
`;

writeFileSync(OUTPUT, source);
