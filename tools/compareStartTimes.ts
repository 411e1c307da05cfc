import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startSandbox } from '@tolvik/sandbox/server';
import { type BrowserContext, chromium } from 'playwright-core';
import { findBrowser } from '../packages/mobile/e2e/findBrowser.ts';

/** Chromium caches the compiled code only after a few visits. Measure with this cache, as for returning customers. */
const WARM_UP_VISITS = 3;
const WARM_UP_VISIT_MS = 1000;
const PAIRS = 30;

const STARTED = 'started after ';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Mocks the first responses, so that the time of the marketplace is not measured. */
const mockFirstResponses = async (sandbox: Sandbox) => {
  for (const path of ['/universes', '/config']) {
    const response = await fetch(`${sandbox.url}/api/v1${path}`);
    sandbox.mockResponse(`GET ${path}`, { body: await response.text() });
  }
};

/** Runs in the page, and logs the time when the first tab appears. Polling from outside would slow the start down. */
const logStart = (started: string) => {
  const url = location.origin;
  Object.assign(window, { standInSettings: { settings: { TOLVIK_BASE_URL: url, IP_API_URL: url } } });
  if (location.protocol === 'http:') localStorage.setItem('USER-COUNTRY', 'FR');
  const watcher = new MutationObserver(() => {
    if (!document.querySelector('[role=tab]')) return;
    watcher.disconnect();
    console.info(started + performance.now());
  });
  watcher.observe(document, { childList: true, subtree: true });
};

/** Serves a build. `start` opens it in a new tab, and returns the milliseconds until the first screen. */
const serveBuild = async (browser: BrowserContext, staticFolder: string) => {
  const sandbox = await startSandbox({ staticFolder });
  await mockFirstResponses(sandbox);

  const start = async (stayMs = 0) => {
    const page = await browser.newPage();
    const startMessage = page.waitForEvent('console', (message) => message.text().startsWith(STARTED));
    await page.goto(sandbox.url);
    const time = Number((await startMessage).text().slice(STARTED.length));
    await new Promise((resolve) => setTimeout(resolve, stayMs));
    await page.close();
    return time;
  };
  for (let visit = 0; visit < WARM_UP_VISITS; visit += 1) await start(WARM_UP_VISIT_MS);
  return { start, close: sandbox.close };
};

type Pair = { emptyStart: number; start: number };

const getRatio = ({ emptyStart, start }: Pair) => start / emptyStart;

/**
 * Measures the start of an empty app and of ours, in milliseconds. Alternates between them, so that other work
 * on the machine affects both. Returns the pair with the median ratio.
 */
export const compareStartTimes = async (emptyFolder: string, folder: string) => {
  const profile = mkdtempSync(path.join(tmpdir(), 'bench-'));
  const browser = await chromium.launchPersistentContext(profile, {
    ...findBrowser(),
    args: ['--disable-background-networking'],
    viewport: { width: 390, height: 844 },
  });
  await browser.addInitScript(logStart, STARTED);
  const emptyApp = await serveBuild(browser, emptyFolder);
  const app = await serveBuild(browser, folder);
  const pairs: Pair[] = [];
  while (pairs.length < PAIRS) pairs.push({ emptyStart: await emptyApp.start(), start: await app.start() });
  await browser.close();
  await Promise.all([emptyApp.close(), app.close()]);
  rmSync(profile, { recursive: true });

  const [middle] = pairs.sort((one, other) => getRatio(one) - getRatio(other)).slice(PAIRS / 2);
  if (!middle) throw new Error('Nothing was measured');
  return { ...middle, ratio: getRatio(middle) };
};
