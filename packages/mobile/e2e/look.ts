/**
 * Photographs a screen in both languages and two widths, and checks it for accessibility:
 * `npm run look -- Recap --basket cleaning --customer`. The pictures are saved in `e2e/dist`.
 * `--params '{"bookingId":"…"}'` are the route's, `--kept` takes the last build, `--time` is an instant.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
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
    customer: { type: 'boolean', default: false },
    kept: { type: 'boolean', default: false },
    params: { type: 'string', default: '{}' },
    time: { type: 'string' },
  },
});
if (!values.kept) buildForBrowser();
mkdirSync(pictures, { recursive: true });

const faults = new Set<string>();
const photograph = async (
  route: ScreenName,
  language: (typeof LANGUAGES)[number],
  size: (typeof SIZES)[number],
) => {
  const app = await openApp({
    language,
    size,
    route,
    time: values.time,
    params: JSON.parse(values.params),
    basket: BASKETS[values.basket as keyof typeof BASKETS],
    customer: values.customer ? FRENCH_CUSTOMER : undefined,
  });
  await app.page.waitForLoadState('networkidle');
  await app.page.waitForTimeout(600);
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
