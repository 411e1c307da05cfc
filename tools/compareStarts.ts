import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type BrowserContext, chromium } from 'playwright-core';
import { findBrowser } from '../packages/mobile/e2e/findBrowser.ts';
import { startSandbox } from '../packages/sandbox/src/server.ts';

/** Only after these does the browser keep the compiled code, as it does for customers. */
const FIRST_VISITS = 3;
const FIRST_VISIT_MS = 1000;
const PAIRS = 30;

const STARTED = 'started after ';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** The marketplace answers at once, so that the app alone is measured. */
const answerAtOnce = async (sandbox: Sandbox) => {
  for (const path of ['/universes', '/config']) {
    const answer = await fetch(`${sandbox.url}/api/v1${path}`);
    sandbox.mockResponse(`GET ${path}`, { body: await answer.text() });
  }
};

/** In the page: tells by itself when the first tab is there. A question from outside would hold the start up. */
const watchStart = (started: string) => {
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

/** Serves the build. Gives a function that opens it in a new tab, and tells the milliseconds until its first screen. */
const serveBuild = async (browser: BrowserContext, staticFolder: string) => {
  const sandbox = await startSandbox({ staticFolder });
  await answerAtOnce(sandbox);

  const start = async (stayMs = 0) => {
    const page = await browser.newPage();
    const told = page.waitForEvent('console', (message) => message.text().startsWith(STARTED));
    await page.goto(sandbox.url);
    const time = Number((await told).text().slice(STARTED.length));
    await new Promise((resolve) => setTimeout(resolve, stayMs));
    await page.close();
    return time;
  };
  for (let visit = 0; visit < FIRST_VISITS; visit += 1) await start(FIRST_VISIT_MS);
  return { start, close: sandbox.close };
};

type Pair = { emptyStart: number; start: number };

const getRatio = ({ emptyStart, start }: Pair) => start / emptyStart;

/**
 * How long an empty app and ours take to start, in milliseconds. They take turns, so that a busy moment of the
 * machine weighs on both, and the pair in the middle counts.
 */
export const compareStarts = async (emptyFolder: string, folder: string) => {
  const profile = mkdtempSync(path.join(tmpdir(), 'bench-'));
  const browser = await chromium.launchPersistentContext(profile, {
    ...findBrowser(),
    args: ['--disable-background-networking'],
    viewport: { width: 390, height: 844 },
  });
  await browser.addInitScript(watchStart, STARTED);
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
