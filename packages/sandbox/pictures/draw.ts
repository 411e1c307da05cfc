/** Regenerates the marketplace's pictures: npx node packages/sandbox/pictures/draw.ts */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { palettePng } from './palettePng.ts';
import { ACTIVITIES, ARTICLES, CATALOGUE, OPTIONS, PORTRAITS, type Scene } from './scenes.ts';

type Icons = { icons: Record<string, { body: string }>; width: number; height: number };

const require = createRequire(import.meta.url);
const read = (set: string): Icons =>
  JSON.parse(readFileSync(require.resolve(`@iconify-json/${set}/icons.json`), 'utf8'));
const EMOJI = read('fluent-emoji');
const PICTOGRAMS = read('ph');

/** Renders the emoji to a PNG first: the SVG renderer fails on some shadows when they are rotated or scaled. */
const emoji = (name: string, { x, y, size, turn = 0 }: Place) => {
  const icon = EMOJI.icons[name];
  if (!icon) throw new Error(`There is no emoji named ${name}`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${icon.body}</svg>`;
  const png = new Resvg(svg, { fitTo: { mode: 'width', value: 256 } }).render().asPng();
  return `<image href="data:image/png;base64,${png.toString('base64')}" width="${size}" height="${size}"
    transform="translate(${x - size / 2} ${y - size / 2}) rotate(${turn} ${size / 2} ${size / 2})"/>`;
};

type Place = { x: number; y: number; size: number; turn?: number };

const drawAt = (places: Place[], names: string[]) =>
  places.map((place, index) => (names[index] ? emoji(names[index], place) : '')).join('');

/** One big emoji in a circle, and up to two small ones around it. */
const drawScene = ({ colours: [background, disc], emojis }: Scene, width: number, height: number) => {
  const places: Place[] = [
    { x: width / 2, y: height / 2, size: height * 0.56 },
    { x: width * 0.17, y: height * 0.7, size: height * 0.24, turn: -12 },
    { x: width * 0.83, y: height * 0.3, size: height * 0.24, turn: 12 },
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <rect width="${width}" height="${height}" fill="${background}"/>
    <circle cx="${width / 2}" cy="${height / 2}" r="${height * 0.42}" fill="${disc}"/>
    ${drawAt(places, emojis)}</svg>`;
};

/** A wide header image. The left side stays free for the title that the app puts there. */
const drawHeader = ({ colours: [background, disc], emojis }: Scene) => {
  const places: Place[] = [
    { x: 520, y: 150, size: 165 },
    { x: 370, y: 205, size: 80, turn: -12 },
    { x: 625, y: 70, size: 70, turn: 12 },
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 670 270">
    <rect width="670" height="270" fill="${background}"/>
    <circle cx="520" cy="150" r="125" fill="${disc}"/>
    ${drawAt(places, emojis)}</svg>`;
};

const drawPortrait = ({ colours: [background, disc], emojis: [person = ''] }: Scene) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240">
    <rect width="240" height="240" fill="${background}"/><circle cx="120" cy="250" r="130" fill="${disc}"/>
    ${emoji(person, { x: 120, y: 126, size: 196 })}</svg>`;

const drawAlone = (name: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160">${emoji(name, { x: 80, y: 80, size: 152 })}</svg>`;

const save = (path: string, content: string | Buffer) => {
  const file = join(import.meta.dirname, path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
};

const saveAsPng = (path: string, svg: string, size: number) => {
  const { pixels, width, height } = new Resvg(svg, { fitTo: { mode: 'width', value: size } }).render();
  save(path, palettePng(pixels, width, height));
};

for (const [name, scene] of Object.entries(CATALOGUE)) {
  saveAsPng(`catalogue/${name}.png`, drawScene(scene, 600, 400), 600);
  saveAsPng(`headers/${name}.png`, drawHeader(scene), 670);
}
for (const [name, scene] of Object.entries(ARTICLES)) {
  saveAsPng(`articles/${name}.png`, drawScene(scene, 600, 440), 600);
}
for (const [name, scene] of Object.entries(PORTRAITS))
  saveAsPng(`pros/${name}.png`, drawPortrait(scene), 240);
for (const [name, emojiName] of Object.entries(ACTIVITIES)) {
  saveAsPng(`activities/${name}.png`, drawAlone(emojiName), 160);
}
for (const [name, pictogram] of Object.entries(OPTIONS)) {
  const { body } = PICTOGRAMS.icons[pictogram] ?? {};
  if (!body) throw new Error(`There is no pictogram named ${pictogram}`);
  save(
    `options/${name}.svg`,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${PICTOGRAMS.width} ${PICTOGRAMS.height}" color="#14143c"><title>${name}</title>${body}</svg>\n`,
  );
}
