/**
 * Draws the gallery in a browser and checks it for accessibility:
 * `node packages/mobile/gallery/look.ts buttons icons` (all sections without a name).
 * The pictures are saved in `gallery/dist`. With `--serve` it stays open at the address it prints.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';
import type { AxeResults, RunOptions } from 'axe-core';
import { chromium, type Page } from 'playwright-core';

declare global {
  interface Window {
    axe: { run: (options: RunOptions) => Promise<AxeResults> };
  }
}

const SIZES = [
  { width: 390, height: 844 },
  { width: 360, height: 640 },
];
const LOCALES = ['fr', 'en'];
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.ttf': 'font/ttf' };
/** The palette fixes the contrasts. A component alone has no page around it. */
const IGNORED_RULES = ['color-contrast', 'page-has-heading-one', 'heading-order', 'region'];

const gallery = import.meta.dirname;
const pictures = path.join(gallery, 'dist');
const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

const build = () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'gallery-'));
  const expo = createRequire(import.meta.url).resolve('expo/bin/cli');
  execFileSync(process.execPath, [expo, 'export', '-p', 'web', '--output-dir', folder], {
    cwd: gallery,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return folder;
};

const serve = async (folder: string) => {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const file = path.join(folder, pathname === '/' ? 'index.html' : decodeURIComponent(pathname));
    response.setHeader('content-type', TYPES[path.extname(file)] ?? 'application/octet-stream');
    try {
      response.end(readFileSync(file));
    } catch {
      response.writeHead(pathname === '/favicon.ico' ? 204 : 404).end();
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = server.address();
  if (address === null || typeof address === 'string') throw new Error('The server has no port');
  return { server, address: `http://127.0.0.1:${address.port}` };
};

/** Makes the window as high as the section, so that the picture holds all of it. */
const showWhole = async (page: Page, width: number) => {
  const height = await page.getByRole('main').evaluate((main) => main.scrollHeight);
  await page.setViewportSize({ width, height });
};

const findViolations = async (page: Page) => {
  await page.evaluate(axe);
  return page.evaluate(async (ignored) => {
    const rules = Object.fromEntries(ignored.map((rule) => [rule, { enabled: false }]));
    const { violations } = await window.axe.run({ rules });
    return violations.map(({ help, nodes }) => `${help}: ${nodes.map((node) => node.html).join('\n  ')}`);
  }, IGNORED_RULES);
};

const look = async (address: string, names: string[]) => {
  mkdirSync(pictures, { recursive: true });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  const faults = new Set<string>();
  for (const locale of LOCALES) {
    for (const size of SIZES) {
      const page = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
      page.on('pageerror', (error) => faults.add(error.message));
      page.on('console', (message) => message.type() === 'error' && faults.add(message.text()));
      for (const name of names) {
        await page.setViewportSize(size);
        await page.goto(`${address}/?section=${name}&locale=${locale}`, { waitUntil: 'networkidle' });
        await showWhole(page, size.width);
        await page.screenshot({ path: path.join(pictures, `${name || 'all'}-${locale}-${size.width}.png`) });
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
const { server, address } = await serve(build());
const faults = await look(address, positionals.length > 0 ? positionals : ['']);
for (const fault of faults) console.error(fault);
console.log(`Pictures in ${path.relative(process.cwd(), pictures)}, ${faults.size} faults`);
if (values.serve) console.log(`${address}/?section=buttons&locale=en`);
else server.close();
