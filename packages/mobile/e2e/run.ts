import { spawnSync } from 'node:child_process';
import { buildForBrowser } from './build.ts';
import { findBrowser } from './findBrowser.ts';

// Unpacks the browser before the tests, because they run in parallel.
findBrowser();
buildForBrowser();
const names = process.argv.slice(2);
const files = (names.length > 0 ? names : ['*']).map((name) => `${import.meta.dirname}/${name}.test.ts`);
const { status } = spawnSync(process.execPath, ['--test', '--test-concurrency=4', ...files], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
