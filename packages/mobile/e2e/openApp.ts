import type { BasketState } from '@tolvik/common/basket/basketState';
import { getAppSettings } from '@tolvik/sandbox/appSettings';
import { setClock } from '@tolvik/sandbox/clock';
import { CAMILLE, OLIVER } from '@tolvik/sandbox/records/customers';
import { startSandbox } from '@tolvik/sandbox/server';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { BUILD_FOLDER } from './build.ts';
import { findBrowser } from './findBrowser.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

type Customer = { email: string; password: string };

type Options = {
  language?: 'fr' | 'en';
  country?: 'FR' | 'GB';
  /** Signed in before the app opens. */
  customer?: Customer;
  /** The deep link that opens the app. */
  link?: string;
  /** `window.standInSettings`: how the phone and the outside services respond. */
  standIns?: object;
  /** Initial content of the phone's storage. */
  storage?: Record<string, string>;
  /** A screen to open on top of the home tab. */
  route?: ScreenName;
  params?: object;
  /** Initial content of the basket. */
  basket?: Partial<BasketState>;
  /** The chosen appointment, in local time of the country, such as "2027-03-02 10:00:00". */
  appointment?: string;
  /** The time on the phone and in the marketplace. */
  time?: string;
  size?: { width: number; height: number };
  /** Set to false to start the test while the app is launching. */
  waitForLaunch?: boolean;
  /** Changes the marketplace before the page loads. */
  prepare?: (sandbox: Sandbox) => void;
};

export { CAMILLE as FRENCH_CUSTOMER, OLIVER as BRITISH_CUSTOMER };

/** A Tuesday, at ten in Paris. Fixed, so that the results don't depend on the day when the tests run. */
const USUAL_TIME = '2027-03-02T09:00:00Z';

/** Long, because a busy machine takes more than ten seconds to start a browser and the app. */
const LAUNCH_TIMEOUT_MS = process.env.CI ? 120_000 : 30_000;
/** No longer than a toast is shown on a developer's machine: a test that only passes once it has gone fails there. */
const TIMEOUT_MS = process.env.CI ? 120_000 : 5_000;

let browser: Promise<Browser> | undefined;
const opened = new Set<() => Promise<void>>();

const signIn = async (sandbox: Sandbox, user: Customer) => {
  const response = await fetch(`${sandbox.url}/api/v1/session`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ user }),
  });
  return response.headers.get('authorization') ?? '';
};

/**
 * Tests click faster than customers, and the app would ignore many clicks at the place of the last one. So each click
 * seems to hit another place, except the second click of a double click: the app sees its real place and time.
 */
const separateClicks = () => {
  let distance = 0;
  const move = (click: MouseEvent) => {
    if (click.detail === 1) distance += 1000;
    Object.defineProperty(click, 'pageX', { value: click.clientX + distance });
  };
  addEventListener('click', move, { capture: true });
};

/** Waits until a screen is in front. With `params`, it must also have these route parameters. */
export const waitForRoute = (page: Page, route: ScreenName, params: Record<string, string> = {}) =>
  page
    .waitForFunction(([name, wanted]) => window.app?.isRouteActive(name, wanted), [route, params] as const)
    .catch(async (cause) => {
      throw new Error(`${route} did not open: the app shows ${await getRoute(page)}`, { cause });
    });

export const getRoute = (page: Page) => page.evaluate(() => window.app?.getRoute());

/** Waits for the code that is loaded after the first screen, or for the dialog of a failed launch. */
const waitForLazyScreens = (page: Page) =>
  page.waitForFunction(() => window.app?.areScreensLoaded() || document.querySelector('[role=alertdialog]'));

const startAt = async (
  page: Page,
  { route, params, basket, appointment }: Pick<Options, 'route' | 'params' | 'basket' | 'appointment'>,
) => {
  await waitForRoute(page, 'Home');
  await page.evaluate(
    ([screen, routeParams, choices, time]) => {
      if (choices) window.app?.fillBasket(choices, time);
      if (screen) window.app?.open(screen, routeParams);
    },
    [route, params, basket, appointment] as const,
  );
  if (route) await waitForRoute(page, route);
};

/** Opens the app at the size of a phone, with its own marketplace. */
export const openApp = async ({
  language = 'fr',
  country = 'FR',
  customer,
  link,
  standIns = {},
  storage: initialStorage = {},
  route,
  params,
  basket,
  appointment,
  time = USUAL_TIME,
  size = { width: 390, height: 844 },
  waitForLaunch = true,
  prepare,
}: Options = {}) => {
  browser ??= chromium.launch({
    ...findBrowser(),
    args: ['--disable-background-networking'],
    // Desktop browsers show scroll bars: these must not take room from the screens.
    ignoreDefaultArgs: ['--hide-scrollbars'],
  });
  // Before the marketplace: if the browser can't start, nothing else may keep the process running.
  await browser;
  setClock(new Date(time));
  const sandbox = await startSandbox({ staticFolder: BUILD_FOLDER });
  const storage: Record<string, string> = { 'USER-COUNTRY': country, ...initialStorage };
  if (customer) storage['TOLVIK-TOKEN'] = await signIn(sandbox, customer);
  sandbox.requests.length = 0;

  const context = await (await browser).newContext({
    viewport: size,
    locale: language === 'fr' ? 'fr-FR' : 'en-GB',
    timezoneId: 'America/New_York',
  });
  await context.addInitScript(
    ([standInSettings, items]) => {
      Object.assign(window, { standInSettings });
      if (localStorage.length > 0) return;
      for (const [key, value] of Object.entries(items)) localStorage.setItem(key, value);
    },
    [{ settings: getAppSettings(sandbox.url), ...standIns }, storage] as const,
  );
  await context.addInitScript(separateClicks);
  context.setDefaultTimeout(LAUNCH_TIMEOUT_MS);
  await context.clock.install({ time });
  const close = async () => {
    opened.delete(close);
    await context.close();
    await sandbox.close();
  };
  opened.add(close);
  prepare?.(sandbox);

  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(link ? `${sandbox.url}/?link=${encodeURIComponent(link)}` : sandbox.url);

  if (waitForLaunch) await waitForLazyScreens(page);
  if (basket || route) await startAt(page, { route, params, basket, appointment });
  if (waitForLaunch) page.setDefaultTimeout(TIMEOUT_MS);

  return {
    page,
    sandbox,
    /** Uncaught errors in the page. */
    errors,
    close,
  };
};

/** Call it after each test: a failed test does not close its apps. */
export const closeApps = async () => {
  await Promise.all([...opened].map((close) => close()));
};

export const closeBrowser = async () => (await browser)?.close();

/** Opens a link while the app is running. */
export const openLink = (page: Page, address: string) =>
  page.evaluate((link) => window.standIns?.links.open(link), address);

/** The calls to the stand-ins, as "service operation". */
export const readCalls = (page: Page) =>
  page.evaluate(() =>
    (window.standIns?.calls ?? []).map(({ service, operation }) => `${service} ${operation}`),
  );
