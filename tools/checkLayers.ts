import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** A file may import from its own layer and from the layers above it in this list. */
const LAYERS = [
  'packages/common/src',
  // Integrations need the settings, the storage and the HTTP client: these come before the rest of `data`.
  'packages/mobile/src/data/config',
  'packages/mobile/src/data/storage',
  'packages/mobile/src/data/http',
  'packages/mobile/src/integrations',
  'packages/mobile/src/data',
  'packages/mobile/src/ui',
  'packages/mobile/src/navigation',
  'packages/mobile/src/features/account',
  'packages/mobile/src/features/cancellation',
  'packages/mobile/src/features/basket',
  'packages/mobile/src/features/membership',
  'packages/mobile/src/features/funnel',
  'packages/mobile/src/features/childcare',
  'packages/mobile/src/features/home',
  'packages/mobile/src/features/bookings',
  'packages/mobile/src/app',
];

const ALIASES: [prefix: string, folder: string][] = [
  ['@tolvik/common/', 'packages/common/src/'],
  ['@/', 'packages/mobile/src/'],
];
const IMPORT = /(?:from|import|require\()\s*['"]([^'"]+)['"]/g;

const root = path.resolve(import.meta.dirname, '..');
const files = new Set(
  globSync('packages/{common,mobile}/src/**/*.{ts,tsx}', { cwd: root }).filter(
    (file) => !file.endsWith('.d.ts'),
  ),
);

const resolve = (specifier: string, importer: string) => {
  const alias = ALIASES.find(([prefix]) => specifier.startsWith(prefix));
  if (!alias && !specifier.startsWith('.')) return undefined;
  const base = alias
    ? alias[1] + specifier.slice(alias[0].length)
    : path.join(path.dirname(importer), specifier);
  return [base, `${base}.ts`, `${base}.tsx`].find((candidate) => files.has(candidate));
};

const imports = new Map(
  [...files].map((file) => {
    const source = readFileSync(path.join(root, file), 'utf8');
    const targets = [...source.matchAll(IMPORT)].map((match) => resolve(match[1] ?? '', file));
    return [file, targets.filter((target) => target !== undefined)] as const;
  }),
);

const layerOf = (file: string) => {
  const matches = LAYERS.filter((layer) => file.startsWith(`${layer}/`));
  return LAYERS.indexOf(matches.sort((a, b) => b.length - a.length)[0] ?? '');
};
/** Other features may import from a feature's `shared` folder. */
const isShared = (file: string) => /src\/features\/[^/]+\/shared\//.test(file);
const featureOf = (file: string) => /src\/features\/([^/]+)\//.exec(file)?.[1];

const findLayerErrors = () =>
  [...imports].flatMap(([file, targets]) =>
    targets.flatMap((target) => {
      if (layerOf(target) > layerOf(file)) return [`${file} imports ${target}, which is in a later layer`];
      const isForeign = featureOf(target) && featureOf(file) && featureOf(target) !== featureOf(file);
      if (isForeign && !isShared(target))
        return [`${file} imports ${target}, which belongs to another feature`];
      return [];
    }),
  );

const errors = findLayerErrors();
for (const error of errors) console.error(error);
if (errors.length > 0) process.exit(1);
console.log(`${files.size} files follow the layers`);
