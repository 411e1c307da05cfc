import { execFileSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { buildForBrowser } from '../packages/mobile/e2e/build.ts';
import { findBrowser } from '../packages/mobile/e2e/findBrowser.ts';
import { startSandbox } from '../packages/sandbox/src/server.ts';
import { MAX_GZIPPED_KB, MAX_START_RATIO } from './budget.ts';

const WARM_UP_ROUNDS = 3;
const ROUNDS = 15;

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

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

/** The marketplace answers at once, so that the app alone is measured. */
const answerAtOnce = async (sandbox: Sandbox) => {
  for (const path of ['/universes', '/config']) {
    const answer = await fetch(`${sandbox.url}/api/v1${path}`);
    sandbox.replaceAnswer(`GET ${path}`, { body: await answer.text() });
  }
};

/** Gives a function that opens the build once more, and tells the milliseconds until its first tab is there. */
const openBuild = async (browser: Browser, staticFolder: string) => {
  const sandbox = await startSandbox({ staticFolder });
  await answerAtOnce(sandbox);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const settings = { TOLVIK_BASE_URL: sandbox.url, IP_API_URL: sandbox.url };
  await page.addInitScript((chosen) => {
    Object.assign(window, { standInSettings: { settings: chosen } });
    const watcher = new MutationObserver(() => {
      if (!document.querySelector('[role=tab]')) return;
      Object.assign(window, { firstContent: performance.now() });
      watcher.disconnect();
    });
    watcher.observe(document, { childList: true, subtree: true });
  }, settings);

  return {
    start: async () => {
      await page.goto(sandbox.url);
      const drawn = await page.waitForFunction(() => (window as { firstContent?: number }).firstContent);
      return (await drawn.jsonValue()) ?? 0;
    },
    close: sandbox.close,
  };
};

/** Both in turn, so that a busy moment of the machine weighs on both. The first rounds fill the browser's cache. */
const compareStarts = async (folder: string, emptyFolder: string) => {
  const browser = await chromium.launch({
    ...findBrowser(),
    args: ['--disable-background-networking'],
  });
  const app = await openBuild(browser, folder);
  const emptyApp = await openBuild(browser, emptyFolder);
  const times: { app: number; emptyApp: number }[] = [];
  for (let round = 0; round < WARM_UP_ROUNDS + ROUNDS; round += 1)
    times.push({ app: await app.start(), emptyApp: await emptyApp.start() });
  await browser.close();
  await Promise.all([app.close(), emptyApp.close()]);

  const measured = times.slice(WARM_UP_ROUNDS);
  return {
    start: median(measured.map((time) => time.app)),
    emptyStart: median(measured.map((time) => time.emptyApp)),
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

const { start, emptyStart } = await compareStarts(app, emptyApp);
const ratio = start / emptyStart;
console.log(
  `Second start: ${start.toFixed(0)} ms, an empty app ${emptyStart.toFixed(0)} ms: ${ratio.toFixed(2)} times (budget: ${MAX_START_RATIO})`,
);

if (gzipped > MAX_GZIPPED_KB || ratio > MAX_START_RATIO) {
  console.error('Past the budget.');
  process.exit(1);
}
