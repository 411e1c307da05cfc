import { execFileSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { buildForBrowser } from '../packages/mobile/e2e/build.ts';
import { MAX_GZIPPED_KB, MAX_START_RATIO } from './budget.ts';
import { compareStarts } from './compareStarts.ts';

/** The code of the browser build, fonts and pictures aside. */
const measureBundle = (folder: string) => {
  const scripts = globSync('**/*.js', { cwd: folder }).map((file) => readFileSync(path.join(folder, file)));
  const sum = (sizes: number[]) => Math.round(sizes.reduce((total, size) => total + size, 0) / 1000);
  return {
    raw: sum(scripts.map((script) => script.length)),
    gzipped: sum(scripts.map((script) => gzipSync(script).length)),
  };
};

execFileSync(process.execPath, [path.resolve(import.meta.dirname, '../packages/common/bench/main.ts')], {
  stdio: 'inherit',
});

const app = buildForBrowser();
const emptyApp = buildForBrowser(
  path.resolve(import.meta.dirname, 'emptyApp'),
  path.resolve(import.meta.dirname, 'emptyApp/dist'),
);

const { raw, gzipped } = measureBundle(app);
console.log(`Bundle: ${raw} KB, gzipped ${gzipped} KB (budget: ${MAX_GZIPPED_KB} KB)`);

const { start, emptyStart, ratio } = await compareStarts(emptyApp, app);
console.log(
  `Start: ${start.toFixed(0)} ms, an empty app ${emptyStart.toFixed(0)} ms: ${ratio.toFixed(2)} times (budget: ${MAX_START_RATIO})`,
);

if (gzipped > MAX_GZIPPED_KB || ratio > MAX_START_RATIO) {
  console.error('Past the budget.');
  process.exit(1);
}
