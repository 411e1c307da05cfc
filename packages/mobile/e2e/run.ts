import { spawnSync } from 'node:child_process';
import { buildForBrowser } from './build.ts';
import { findBrowser } from './findBrowser.ts';

// Unpacks the browser before the tests, because they run in parallel.
findBrowser();
buildForBrowser();
const only = process.argv[2] ?? '*';
const { status } = spawnSync(
  process.execPath,
  ['--test', '--test-concurrency=4', `${import.meta.dirname}/${only}.test.ts`],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
