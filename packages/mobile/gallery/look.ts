/**
 * Draws the gallery in a browser and checks it for accessibility:
 * `node packages/mobile/gallery/look.ts buttons icons` (all sections without a name, a group by the beginning of its
 * names).
 * The pictures are saved in `gallery/dist`. With `--serve` it stays open at the address it prints.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Page } from 'playwright-core';
import { findBrowser } from '../e2e/findBrowser.ts';
import { findViolations } from '../e2e/findViolations.ts';
import { serveGallery } from './serveGallery.ts';

const SIZES = [
  { width: 390, height: 844 },
  { width: 320, height: 640 },
];
const LOCALES = ['fr', 'en'];

const pictures = path.join(import.meta.dirname, 'dist');

/** Makes the window as high as the section, so that the picture holds all of it. */
const showWhole = async (page: Page, width: number) => {
  const height = await page.getByRole('main').evaluate((main) => main.scrollHeight);
  await page.setViewportSize({ width, height });
};

/** The sections whose names begin as wanted. A picture can only be so high: each has its own. */
const findSections = async (page: Page, address: string, wanted: string[]) => {
  await page.goto(address, { waitUntil: 'networkidle' });
  const names = await page.getByTestId('section').evaluateAll((sections) => sections.map(({ id }) => id));
  await page.close();
  return names.filter((name) => wanted.some((beginning) => name.startsWith(beginning)));
};

const look = async (address: string, wanted: string[]) => {
  mkdirSync(pictures, { recursive: true });
  const browser = await chromium.launch(findBrowser());
  const faults = new Set<string>();
  const names = await findSections(await browser.newPage(), address, wanted);
  if (names.length === 0) faults.add('No section has this name, or the gallery fails to draw');
  for (const locale of LOCALES) {
    for (const size of SIZES) {
      const page = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
      page.on('pageerror', (error) => faults.add(error.message));
      page.on('console', (message) => message.type() === 'error' && faults.add(message.text()));
      for (const name of names) {
        await page.setViewportSize(size);
        await page.goto(`${address}/?section=${name}&locale=${locale}`, { waitUntil: 'networkidle' });
        await showWhole(page, size.width);
        await page.screenshot({ path: path.join(pictures, `${name}-${locale}-${size.width}.png`) });
        for (const violation of await findViolations(page)) faults.add(`${name} ${violation}`);
      }
      await page.close();
    }
  }
  await browser.close();
  return faults;
};

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { serve: { type: 'boolean', default: false } },
});
const { address, close } = await serveGallery();
const faults = await look(address, positionals.length > 0 ? positionals : ['']);
for (const fault of faults) console.error(fault);
console.log(`Pictures in ${path.relative(process.cwd(), pictures)}, ${faults.size} faults`);
process.exitCode = faults.size > 0 ? 1 : 0;
if (values.serve) console.log(`${address}/?section=buttons&locale=en`);
else await close();
