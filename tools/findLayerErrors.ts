import path from 'node:path/posix';

/** A file may import from its own layer and from the layers above it in this list. */
const LAYERS = [
  'packages/common/src',
  'packages/mobile/src/core',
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
  // Only for tests and developers: the sandbox, `e2e`, `src/testing` and so on.
  'packages',
];

const ALIASES: [prefix: string, folder: string][] = [
  ['@tolvik/common/', 'packages/common/src/'],
  ['@tolvik/sandbox/', 'packages/sandbox/src/'],
  ['@tolvik/', 'packages/'],
  ['@/', 'packages/mobile/src/'],
];
/** Static and dynamic imports, `require`, and types like `import('./file').Name`. A comment may precede the path. */
const IMPORT = /\b(?:from|import|require)(?:[\s(]|\/\/.*\n|\/\*[\s\S]*?\*\/)*['"`]([^'"`]+)/g;

const layerOf = (file: string) => {
  const matches = LAYERS.filter((layer) => file.startsWith(`${layer}/`));
  return LAYERS.indexOf(matches.sort((a, b) => b.length - a.length)[0] ?? '');
};
/** Other features may import from a feature's `shared` folder. */
const isShared = (file: string) => /src\/features\/[^/]+\/shared\//.test(file);
const featureOf = (file: string) => /src\/features\/([^/]+)\//.exec(file)?.[1];
/** Tests may use the last layer. */
const isToolInTest = (file: string, target: string) =>
  /\.test\.tsx?$/.test(file) && layerOf(target) === LAYERS.length - 1;

const findError = (file: string, target: string) => {
  if (layerOf(target) > layerOf(file) && !isToolInTest(file, target))
    return `${file} imports ${target}, which is in a later layer`;
  const isForeign = featureOf(target) && featureOf(file) && featureOf(target) !== featureOf(file);
  if (isForeign && !isShared(target)) return `${file} imports ${target}, which belongs to another feature`;
  return undefined;
};

/** Takes the source of each file by its path from the repository's root. */
export const findLayerErrors = (sources: Map<string, string>) => {
  const resolve = (specifier: string, importer: string) => {
    const alias = ALIASES.find(([prefix]) => specifier.startsWith(prefix));
    if (!alias && !specifier.startsWith('.')) return undefined;
    const base = alias
      ? path.join(alias[1], specifier.slice(alias[0].length))
      : path.join(path.dirname(importer), specifier);
    return [base, `${base}.ts`, `${base}.tsx`].find((candidate) => sources.has(candidate));
  };

  return [...sources].flatMap(([file, source]) =>
    [...source.matchAll(IMPORT)].flatMap(([, specifier = '']) => {
      const target = resolve(specifier, file);
      return (target && findError(file, target)) ?? [];
    }),
  );
};
