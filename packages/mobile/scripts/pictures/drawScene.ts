import { createRequire } from 'node:module';

/** A thing of the Fluent Emoji set: its name there, the place of its centre, its size, and how far it is turned. */
export type Thing = [name: string, x: number, y: number, size: number, degrees?: number];

export type Scene = {
  /** In points, as the screens show it. */
  width: number;
  height: number;
  /** From the lower left to the upper right; without them the picture is see-through. */
  colors?: [string, string];
  things: Thing[];
};

const emojis: { height: number; icons: Record<string, { body: string }> } = createRequire(import.meta.url)(
  '@iconify-json/fluent-emoji/icons.json',
);

const drawThing = ([name, x, y, size, degrees = 0]: Thing) => {
  const emoji = emojis.icons[name];
  if (!emoji) throw new Error(`The set has no "${name}"`);
  const scale = size / emojis.height;
  return `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale}) translate(-16 -16)">${emoji.body}</g>`;
};

/** The hand that all pictures share: a slanting light, a round sun behind the things, and soft ground under them. */
const drawBackground = ({ width, height, colors }: Scene) => {
  if (!colors) return '';
  const [from, to] = colors;
  return `
    <linearGradient id="light" gradientTransform="rotate(-30 .5 .5)">
      <stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>
    </linearGradient>
    <rect width="${width}" height="${height}" fill="url(#light)"/>
    <circle cx="${width / 2}" cy="${height * 0.52}" r="${height * 0.42}" fill="#fff" opacity=".45"/>
    <circle cx="${width * 0.08}" cy="${height * 0.15}" r="${height * 0.28}" fill="#fff" opacity=".2"/>
    <circle cx="${width * 0.95}" cy="${height * 0.2}" r="${height * 0.18}" fill="#fff" opacity=".25"/>
    <ellipse cx="${width / 2}" cy="${height * 1.12}" rx="${width * 0.75}" ry="${height * 0.3}" fill="#fff" opacity=".4"/>`;
};

export const toSvg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const drawScene = (scene: Scene) =>
  toSvg(scene.width, scene.height, drawBackground(scene) + scene.things.map(drawThing).join(''));
