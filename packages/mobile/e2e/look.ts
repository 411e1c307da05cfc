/**
 * Takes screenshots of a screen in both languages and three widths, saves them in `e2e/dist`, and checks the screen for
 * accessibility and for views that phones lay out differently: `npm run look -- Recap --basket massage`
 *
 * --basket massage                the initial basket, from `baskets.ts`
 * --customer                      signs the French customer in
 * --booking "haircut proAccepts"  opens the customer's booking of this universe, after triggering the events
 * --params '{"bookingId":"…"}'    the route's parameters
 * --time 2027-03-06T20:00:00Z     another current time than in tests
 * --text-size 2                   enlarges all texts, as the phone's system settings do: 1.3, 1.5, 2
 * --skip-build                    uses the last browser build
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Sandbox } from '@tolvik/sandbox/server';
import { createState } from '@tolvik/sandbox/state';
import type { Page } from 'playwright-core';
import { readOptions } from '../../../tools/readOptions.ts';
import { CARD_ROUTES } from '../src/app/navigators/mainStackRoutes.ts';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { MODAL_ROUTES, SHEETS, TABS } from '../src/navigation/screens.ts';
import { BASKETS } from './baskets.ts';
import { buildForBrowser } from './build.ts';
import { findPhoneDifferences } from './findPhoneDifferences.ts';
import { findViolations } from './findViolations.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

const SIZES = [
  { width: 390, height: 844 },
  { width: 360, height: 740 },
  { width: 320, height: 640 },
];
const LANGUAGES = ['fr', 'en'] as const;

const folder = path.join(import.meta.dirname, 'dist');
const { values, positionals } = readOptions({
  allowPositionals: true,
  options: {
    basket: { type: 'string' },
    booking: { type: 'string' },
    customer: { type: 'boolean', default: false },
    params: { type: 'string', default: '{}' },
    'skip-build': { type: 'boolean', default: false },
    'text-size': { type: 'string', default: '1' },
    time: { type: 'string' },
  },
});

const ROUTES = [...Object.keys(TABS), ...CARD_ROUTES, ...MODAL_ROUTES, ...Object.keys(SHEETS)];
const checkNames = (kind: string, given: string[], known: string[]) => {
  const unknown = given.filter((name) => !known.includes(name));
  if (unknown.length === 0) return;
  console.error(`Unknown ${kind}: ${unknown.join(', ')}. Choose from ${known.join(', ')}.`);
  process.exit(1);
};
checkNames('route', positionals.length > 0 ? positionals : ['(none)'], ROUTES);
checkNames('basket', values.basket ? [values.basket] : [], Object.keys(BASKETS));

const [universe, ...events] = values.booking?.split(' ') ?? [];
const state = createState();
const booked = new Set(state.potentials.map(({ details }) => details.universe));
checkNames('booking', universe ? [universe] : [], [...booked]);
checkNames('event', events, Object.keys(state.events));

if (!values['skip-build']) buildForBrowser();
mkdirSync(folder, { recursive: true });

const problems = new Set<string>();
/** Each screenshot has its own marketplace, and therefore its own booking. */
const findParams = (sandbox: Sandbox) =>
  universe ? findBooking(sandbox, universe as UniverseReference, events) : {};

const waitUntilSettled = async (page: Page) => {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(600);
};

const takeScreenshot = async (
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
    standIns: { textSize: Number(values['text-size']) },
    customer: values.customer || values.booking ? FRENCH_CUSTOMER : undefined,
  });
  await waitUntilSettled(app.page);
  // The recap opens the offer of the club by itself: close it.
  if (!(await app.page.evaluate((name) => window.app?.isRouteActive(name), route))) {
    await app.page.evaluate(() => window.app?.goBack());
    await waitUntilSettled(app.page);
  }
  await app.page.screenshot({ path: path.join(folder, `${route}-${language}-${size.width}.png`) });
  const found = [
    ...app.errors,
    ...(await findViolations(app.page)),
    ...(await findPhoneDifferences(app.page)),
  ];
  for (const problem of found) problems.add(`${route} ${problem}`);
  await app.close();
};

for (const route of positionals)
  for (const language of LANGUAGES)
    for (const size of SIZES) await takeScreenshot(route as ScreenName, language, size);
await closeApps();
await closeBrowser();

for (const problem of problems) console.error(problem);
console.log(`Screenshots in ${path.relative(process.cwd(), folder)}, ${problems.size} problems`);
process.exitCode = problems.size > 0 ? 1 : 0;
