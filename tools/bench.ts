import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { buildForBrowser } from '../packages/mobile/e2e/build.ts';
import { compareStartTimes } from './compareStartTimes.ts';

// The budget: raise these limits only for a good reason.
/** The size of the code that the first screen needs. */
const MAX_GZIPPED_KB = 900;
/**
 * The start time, as a multiple of that of an empty app with the same navigation libraries. Without any change of the
 * code, measurements vary between 1.55 and 1.7.
 */
const MAX_START_RATIO = 1.8;

/** The size of the browser build in KB: the code that the first screen needs, and the code that is loaded later. */
const measureBundle = (folder: string) => {
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const sizes = { first: 0, later: 0 };
  for (const file of globSync('**/*.js', { cwd: folder })) {
    const size = gzipSync(readFileSync(path.join(folder, file))).length / 1000;
    sizes[page.includes(path.basename(file)) ? 'first' : 'later'] += size;
  }
  return sizes;
};

const app = buildForBrowser();
const emptyApp = buildForBrowser(
  path.resolve(import.meta.dirname, 'emptyApp'),
  path.resolve(import.meta.dirname, 'emptyApp/dist'),
);

const { first, later } = measureBundle(app);
console.log(
  `Code, gzipped: ${first.toFixed(0)} KB (budget: ${MAX_GZIPPED_KB} KB), then ${later.toFixed(0)} KB more`,
);

const { start, emptyStart, ratio } = await compareStartTimes(emptyApp, app);
console.log(
  `Start: ${start.toFixed(0)} ms, an empty app ${emptyStart.toFixed(0)} ms: ${ratio.toFixed(2)} times (budget: ${MAX_START_RATIO})`,
);

if (first > MAX_GZIPPED_KB || ratio > MAX_START_RATIO) {
  console.error('Past the budget.');
  process.exit(1);
}
