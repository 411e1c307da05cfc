import { findLayerErrors } from './findLayerErrors';

const UI = 'packages/mobile/src/ui/Card.tsx';
const COMMON = 'packages/common/src/prices.ts';
const HOME = 'packages/mobile/src/features/home/Home.tsx';
const APP = 'packages/mobile/src/app/App.tsx';
const targets = [
  COMMON,
  HOME,
  APP,
  'packages/mobile/src/features/account/shared/Avatar.tsx',
  'packages/mobile/src/features/account/SignIn.tsx',
  'packages/mobile/e2e/baskets.ts',
  'packages/sandbox/src/server.ts',
];

const findErrors = (file: string, source: string) =>
  findLayerErrors(new Map([...targets.map((target) => [target, ''] as const), [file, source]]));

test.each([
  [UI, `import { Home } from '../features/home/Home';`],
  [UI, `import '@/features/home/Home';`],
  [UI, `export * from "@/features/home/Home";`],
  [UI, `const Home = lazy(() => import('@/features/home/Home'));`],
  [UI, 'import(\n  // Not in the first bundle.\n  `@/features/home/Home`\n)'],
  [UI, `import(/* later */ '@/features/home/Home')`],
  [UI, `const { Home } = require('@/features/home/Home');`],
  [UI, `let home: import('@/features/home/Home').Home;`],
  [COMMON, `import { App } from '../../mobile/src/app/App';`],
  [COMMON, `import { App } from '@tolvik/mobile/src/app/App';`],
  [HOME, `import { SignIn } from '@/features/account/SignIn';`],
  [UI, `import { Home } from '@/ui/../features/home/Home';`],
  [APP, `import { BASKETS } from '../../e2e/baskets';`],
  [APP, `import { start } from '../../../sandbox/src/server.ts';`],
  [APP, `import { start } from '@tolvik/sandbox/server';`],
])('%s may not contain: %s', (file, source) => {
  expect(findErrors(file, source)).toEqual([expect.stringContaining(`${file} imports `)]);
});

test.each([
  [UI, `import { price } from '@tolvik/common/prices';`],
  [HOME, `import { Avatar } from '@/features/account/shared/Avatar';`],
  [APP, `const Home = lazy(() => import('@/features/home/Home'));`],
  ['packages/mobile/src/app/App.test.tsx', `import { BASKETS } from '../../e2e/baskets';`],
  ['packages/mobile/src/app/App.test.tsx', `import { start } from '../../../sandbox/src/server';`],
])('%s may contain: %s', (file, source) => {
  expect(findErrors(file, source)).toEqual([]);
});
