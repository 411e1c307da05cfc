import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { buildForBrowser } from './build.ts';
import { findBrowser } from './findBrowser.ts';

// Fails here rather than in each test. Also unpacks the browser, because the tests run in parallel.
try {
  await (await chromium.launch(findBrowser())).close();
} catch (error) {
  console.error(`The browser does not start. ${String(error).split('Call log:')[0]}`);
  process.exit(1);
}
buildForBrowser();
const names = process.argv.slice(2);
const files = (names.length > 0 ? names : ['*']).map((name) => `${import.meta.dirname}/${name}.test.ts`);
const { status } = spawnSync(process.execPath, ['--test', '--test-concurrency=4', ...files], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
