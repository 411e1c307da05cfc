/**
 * Takes screenshots of the gallery's sections, saves them in `gallery/dist`, and checks them for accessibility:
 * `npm run gallery -- buttons icons`
 *
 * Without names it takes all sections; the start of a name selects a group, such as `baskets`. `--serve` keeps the gallery
 * running and prints its URL.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { readOptions } from '../../../tools/readOptions.ts';
import { findBrowser } from '../e2e/findBrowser.ts';
import { findViolations } from '../e2e/findViolations.ts';
import { serveGallery } from './serveGallery.ts';

const SIZES = [
  { width: 390, height: 844 },
  { width: 320, height: 640 },
];
const LOCALES = ['fr', 'en'];

const folder = path.join(import.meta.dirname, 'dist');

/** Makes the viewport as high as the section, so that the screenshot shows all of it. */
const fitViewport = async (page: Page, width: number) => {
  const height = await page.getByRole('main').evaluate((main) => main.scrollHeight);
  await page.setViewportSize({ width, height });
};

const findSections = async (page: Page, address: string) => {
  await page.goto(address, { waitUntil: 'networkidle' });
  const names = await page.getByTestId('section').evaluateAll((sections) => sections.map(({ id }) => id));
  await page.close();
  return names;
};

const takeScreenshots = async (address: string, wanted: string[]) => {
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch(findBrowser());
  const problems = new Set<string>();
  const sections = await findSections(await browser.newPage(), address);
  const unknown = wanted.filter((beginning) => !sections.some((name) => name.startsWith(beginning)));
  if (sections.length === 0) problems.add('The gallery fails to render');
  else if (unknown.length > 0)
    problems.add(`Unknown section: ${unknown.join(', ')}. Choose from ${sections.join(', ')}.`);
  const names = sections.filter((name) => wanted.some((beginning) => name.startsWith(beginning)));
  for (const locale of LOCALES) {
    for (const size of SIZES) {
      const page = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
      page.on('pageerror', (error) => problems.add(error.message));
      page.on('console', (message) => message.type() === 'error' && problems.add(message.text()));
      // One screenshot for each section, because browsers limit the height of a screenshot.
      for (const name of names) {
        await page.setViewportSize(size);
        await page.goto(`${address}/?section=${name}&locale=${locale}`, { waitUntil: 'networkidle' });
        await fitViewport(page, size.width);
        await page.screenshot({ path: path.join(folder, `${name}-${locale}-${size.width}.png`) });
        for (const violation of await findViolations(page)) problems.add(`${name} ${violation}`);
      }
      await page.close();
    }
  }
  await browser.close();
  return problems;
};

const { values, positionals } = readOptions({
  allowPositionals: true,
  options: { serve: { type: 'boolean', default: false } },
});
const { address, close } = await serveGallery();
const problems = await takeScreenshots(address, positionals.length > 0 ? positionals : ['']);
for (const problem of problems) console.error(problem);
console.log(`Screenshots in ${path.relative(process.cwd(), folder)}, ${problems.size} problems`);
process.exitCode = problems.size > 0 ? 1 : 0;
if (values.serve) console.log(`${address}/?section=buttons&locale=en`);
else await close();
