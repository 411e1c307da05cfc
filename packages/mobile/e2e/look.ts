/**
 * Photographs a screen in both languages and two widths, and checks it for accessibility:
 * `npm run look -- Recap --basket cleaning --customer`. The pictures are saved in `e2e/dist`.
 * `--params '{"bookingId":"…"}'` are the route's, `--kept` takes the last build, `--time` is an instant.
 * `--booking "haircut proAccepts"` is the customer's booking of that universe, after these events.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Page } from 'playwright-core';
import { findBooking } from '../../sandbox/src/findBooking.ts';
import type { Sandbox } from '../../sandbox/src/server.ts';
import { CARD_ROUTES } from '../src/app/navigators/mainStackRoutes.ts';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { SHEETS } from '../src/navigation/isSheet.ts';
import { TABS } from '../src/navigation/isTab.ts';
import { MODAL_ROUTES } from '../src/navigation/modalRoutes.ts';
import { BASKETS } from './baskets.ts';
import { buildForBrowser } from './build.ts';
import { findViolations } from './findViolations.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

const SIZES = [
  { width: 390, height: 844 },
  { width: 320, height: 640 },
];
const LANGUAGES = ['fr', 'en'] as const;

const pictures = path.join(import.meta.dirname, 'dist');
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    basket: { type: 'string' },
    booking: { type: 'string' },
    customer: { type: 'boolean', default: false },
    kept: { type: 'boolean', default: false },
    params: { type: 'string', default: '{}' },
    time: { type: 'string' },
  },
});

const ROUTES = [...Object.keys(TABS), ...CARD_ROUTES, ...MODAL_ROUTES, ...Object.keys(SHEETS)];
const check = (kind: string, given: string[], known: string[]) => {
  const unknown = given.filter((name) => !known.includes(name));
  if (unknown.length === 0) return;
  console.error(`Unknown ${kind}: ${unknown.join(', ')}. Choose from ${known.join(', ')}.`);
  process.exit(1);
};
check('route', positionals.length > 0 ? positionals : ['(none)'], ROUTES);
check('basket', values.basket ? [values.basket] : [], Object.keys(BASKETS));

if (!values.kept) buildForBrowser();
mkdirSync(pictures, { recursive: true });

const faults = new Set<string>();
/** Every photograph has a marketplace of its own, and so a booking of its own. */
const findParams = (sandbox: Sandbox) => {
  const [universe, ...events] = values.booking?.split(' ') ?? [];
  return universe ? findBooking(sandbox, universe as UniverseReference, events) : {};
};

const settle = async (page: Page) => {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(600);
};

const photograph = async (
  route: ScreenName,
  language: (typeof LANGUAGES)[number],
  size: (typeof SIZES)[number],
) => {
  const params = JSON.parse(values.params);
  const app = await openApp({
    language,
    size,
    route,
    time: values.time,
    params,
    prepare: (sandbox) => Object.assign(params, findParams(sandbox)),
    basket: BASKETS[values.basket as keyof typeof BASKETS],
    customer: values.customer || values.booking ? FRENCH_CUSTOMER : undefined,
  });
  await settle(app.page);
  // The club's offer opens over the recap by itself.
  if (!(await app.page.evaluate((name) => window.app?.isInFront(name), route))) {
    await app.page.evaluate(() => window.app?.goBack());
    await settle(app.page);
  }
  await app.page.screenshot({ path: path.join(pictures, `${route}-${language}-${size.width}.png`) });
  for (const fault of [...app.errors, ...(await findViolations(app.page))]) faults.add(`${route} ${fault}`);
  await app.close();
};

for (const route of positionals)
  for (const language of LANGUAGES)
    for (const size of SIZES) await photograph(route as ScreenName, language, size);
await closeApps();
await closeBrowser();

for (const fault of faults) console.error(fault);
console.log(`Pictures in ${path.relative(process.cwd(), pictures)}, ${faults.size} faults`);
process.exitCode = faults.size > 0 ? 1 : 0;
