/**
 * Generates the app's pictures, or only the files that you name:
 * `npx node packages/mobile/scripts/pictures/buildPictures.ts universes/haircut.jpg`
 *
 * The compositions are in `scenes.ts` and `catalogueScenes.ts`. To replace one, save your own drawing with the same
 * proportions next to this script, such as `own/universes/haircut.jpg.svg`.
 */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { findBrowser } from '../../e2e/findBrowser.ts';
import { appIcons } from './appIcons.ts';
import { cardBrands } from './cardBrands.ts';
import { catalogueScenes } from './catalogueScenes.ts';
import { drawScene, type Scene } from './drawScene.ts';
import { gradients } from './gradients.ts';
import { appScenes, sharedScenes } from './scenes.ts';
import { symbols } from './symbols.ts';

/** Phones have two or three pixels for each point. The difference is not visible. */
const PIXELS_PER_POINT = 2;
const QUALITY = 82;

const sharedFolder = path.join(import.meta.dirname, '../../../common/src/assets/images');
const appFolder = path.join(import.meta.dirname, '../../src/ui/images/assets');

const drawAll = (scenes: Record<string, Scene>) =>
  Object.fromEntries(Object.entries(scenes).map(([file, scene]) => [file, drawScene(scene)]));

const findDrawing = (file: string, drawing: string) => {
  const own = path.join(import.meta.dirname, 'own', `${file}.svg`);
  return existsSync(own) ? readFileSync(own, 'utf8') : drawing;
};

const save = async (page: Page, target: string, svg: string) => {
  const { dir, ext } = path.parse(target);
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  mkdirSync(dir, { recursive: true });
  await page.locator('svg').screenshot({
    path: target,
    ...(ext === '.jpg' ? { type: 'jpeg', quality: QUALITY } : { type: 'png', omitBackground: true }),
  });
};

const build = async (folder: string, drawings: Record<string, string>, wanted: string[]) => {
  const browser = await chromium.launch(findBrowser());
  const page = await browser.newPage({ deviceScaleFactor: PIXELS_PER_POINT });
  for (const [file, drawing] of Object.entries(drawings)) {
    if (wanted.length === 0 || wanted.includes(file))
      await save(page, path.join(folder, file), findDrawing(file, drawing));
  }
  await browser.close();
};

const wanted = process.argv.slice(2);
await build(
  sharedFolder,
  { ...drawAll({ ...sharedScenes, ...catalogueScenes }), ...cardBrands, ...gradients, ...symbols },
  wanted,
);
await build(appFolder, { ...drawAll(appScenes), ...appIcons }, wanted);
