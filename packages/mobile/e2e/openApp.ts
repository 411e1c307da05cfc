import type { BasketState } from '@tolvik/common/basket/basketState';
import { type Browser, chromium, type Page } from 'playwright-core';
import { getAppSettings } from '../../sandbox/src/appSettings.ts';
import { setClock } from '../../sandbox/src/clock.ts';
import { CAMILLE, OLIVER } from '../../sandbox/src/records/customers.ts';
import { startSandbox } from '../../sandbox/src/server.ts';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { BUILD_FOLDER } from './build.ts';
import { findBrowser } from './findBrowser.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

type Customer = { email: string; password: string };

type Options = {
  language?: 'fr' | 'en';
  country?: 'FR' | 'GB';
  /** Signed in before the app opens, as after an earlier launch. */
  customer?: Customer;
  /** The address that opened the app. */
  link?: string;
  /** What the phone and the outside services answer. */
  standIns?: object;
  /** What the phone has kept from earlier launches. */
  storage?: Record<string, string>;
  /** The screen that opens over the home tab. */
  route?: ScreenName;
  params?: object;
  /** What the customer has chosen already. */
  basket?: Partial<BasketState>;
  /** In the time of the country, such as "2027-03-02 10:00:00". */
  appointment?: string;
  /** When it is, for the phone and the marketplace: an instant such as "2027-03-02T09:00:00Z". */
  time?: string;
  size?: { width: number; height: number };
  /** The test begins during the launch. */
  isEarly?: boolean;
  /** Called before the page loads, to prepare the marketplace. */
  prepare?: (sandbox: Sandbox) => void;
};

export { CAMILLE as FRENCH_CUSTOMER, OLIVER as BRITISH_CUSTOMER };

/** Other work may hold the machine up: only what never comes is a fault. */
const PATIENCE_MS = 120_000;

let browser: Promise<Browser> | undefined;
const opened = new Set<() => Promise<void>>();

const signIn = async (sandbox: Sandbox, user: Customer) => {
  const answer = await fetch(`${sandbox.url}/api/v1/session`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ user }),
  });
  return answer.headers.get('authorization') ?? '';
};

/** Waits until this screen is in front, about this booking if its parameters say so. */
export const waitForRoute = (page: Page, route: ScreenName, params: Record<string, string> = {}) =>
  page.waitForFunction(([name, wanted]) => window.app?.isInFront(name, wanted), [route, params] as const);

export const getRoute = (page: Page) => page.evaluate(() => window.app?.getRoute());

/** Some code comes after the first screen. A launch that fails shows a dialog instead. */
const waitForWholeApp = (page: Page) =>
  page.waitForFunction(() => window.app?.isWhole() || document.querySelector('[role=alertdialog]'));

const startAt = async (
  page: Page,
  { route, params, basket, appointment }: Pick<Options, 'route' | 'params' | 'basket' | 'appointment'>,
) => {
  await waitForRoute(page, 'Home');
  await page.evaluate(
    ([screen, particulars, choices, time]) => {
      if (choices) window.app?.fillBasket(choices, time);
      if (screen) window.app?.open(screen, particulars);
    },
    [route, params, basket, appointment] as const,
  );
  if (route) await waitForRoute(page, route);
};

/** Opens the app at phone size against a marketplace of its own. */
export const openApp = async ({
  language = 'fr',
  country = 'FR',
  customer,
  link,
  standIns = {},
  storage: kept = {},
  route,
  params,
  basket,
  appointment,
  time,
  size = { width: 390, height: 844 },
  isEarly = false,
  prepare,
}: Options = {}) => {
  browser ??= chromium.launch({
    ...findBrowser(),
    args: ['--disable-background-networking'],
  });
  setClock(time ? new Date(time) : undefined);
  const sandbox = await startSandbox({ staticFolder: BUILD_FOLDER });
  const storage: Record<string, string> = { 'USER-COUNTRY': country, ...kept };
  if (customer) storage['TOLVIK-TOKEN'] = await signIn(sandbox, customer);
  sandbox.requests.length = 0;
  prepare?.(sandbox);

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
  context.setDefaultTimeout(PATIENCE_MS);
  if (time) await context.clock.install({ time });
  const close = async () => {
    opened.delete(close);
    await context.close();
    await sandbox.close();
  };
  opened.add(close);

  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(link ? `${sandbox.url}/?link=${encodeURIComponent(link)}` : sandbox.url);

  if (!isEarly) await waitForWholeApp(page);
  if (basket || route) await startAt(page, { route, params, basket, appointment });

  return {
    page,
    sandbox,
    /** What broke in the page. */
    errors,
    close,
  };
};

/** After each test, so that one that fails leaves nothing open. */
export const closeApps = async () => {
  await Promise.all([...opened].map((close) => close()));
};

export const closeBrowser = async () => (await browser)?.close();

/** Follows a link while the app runs. */
export const openLink = (page: Page, address: string) =>
  page.evaluate((link) => window.standIns?.links.open(link), address);

/** The calls that reached the stand-ins of the outside services, as "service operation". */
export const readCalls = (page: Page) =>
  page.evaluate(() =>
    (window.standIns?.calls ?? []).map(({ service, operation }) => `${service} ${operation}`),
  );
