import { execFileSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { buildForBrowser } from '../packages/mobile/e2e/build.ts';
import { findChromium } from '../packages/mobile/e2e/findChromium.ts';
import { startSandbox } from '../packages/sandbox/src/server.ts';
import { MAX_GZIPPED_KB, MAX_START_RATIO } from './budget.ts';

const ROUNDS = 9;

/** The code of the browser build, fonts and pictures aside. */
const measureBundle = (folder: string) => {
  const scripts = globSync('**/*.js', { cwd: folder }).map((file) => readFileSync(path.join(folder, file)));
  const sum = (sizes: number[]) => Math.round(sizes.reduce((total, size) => total + size, 0) / 1000);
  return {
    raw: sum(scripts.map((script) => script.length)),
    gzipped: sum(scripts.map((script) => gzipSync(script).length)),
  };
};

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from the navigation to the first tab, with everything already in the browser's cache. */
const measureStart = async (folder: string) => {
  const sandbox = await startSandbox({ staticFolder: folder });
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking'],
  });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const settings = { TOLVIK_BASE_URL: sandbox.url, IP_API_URL: sandbox.url };
  await page.addInitScript((chosen) => {
    Object.assign(window, { standInSettings: { settings: chosen } });
    const watch = () => {
      if (document.querySelector('[role=tab]')) Object.assign(window, { firstContent: performance.now() });
      else requestAnimationFrame(watch);
    };
    requestAnimationFrame(watch);
  }, settings);

  const times: number[] = [];
  for (let round = 0; round <= ROUNDS; round += 1) {
    await page.goto(sandbox.url);
    const drawn = await page.waitForFunction(() => (window as { firstContent?: number }).firstContent);
    if (round > 0) times.push((await drawn.jsonValue()) ?? 0);
  }
  await browser.close();
  await sandbox.close();
  return median(times);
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

const [start, emptyStart] = [await measureStart(app), await measureStart(emptyApp)];
const ratio = start / emptyStart;
console.log(
  `Second start: ${start.toFixed(0)} ms, an empty app ${emptyStart.toFixed(0)} ms: ${ratio.toFixed(2)} times (budget: ${MAX_START_RATIO})`,
);

if (gzipped > MAX_GZIPPED_KB || ratio > MAX_START_RATIO) {
  console.error('Past the budget.');
  process.exit(1);
}
