import { spawnSync } from 'node:child_process';
import { buildForBrowser } from './build.ts';
import { findChromium } from './findChromium.ts';

try {
  findChromium();
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}

buildForBrowser();
const only = process.argv[2] ?? '*';
const { status } = spawnSync(
  process.execPath,
  ['--test', '--test-concurrency=4', `${import.meta.dirname}/${only}.test.ts`],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
