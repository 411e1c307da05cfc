import { createRequire } from 'node:module';

/** An emoji of the Fluent Emoji set: its name, the position of its centre, its size and its rotation. */
export type PlacedEmoji = [name: string, x: number, y: number, size: number, degrees?: number];

export type Scene = {
  /** In points. */
  width: number;
  height: number;
  /** The background gradient, from the lower left to the upper right. Transparent by default. */
  colors?: string[];
  emojis: PlacedEmoji[];
};

const emojiSet: { height: number; icons: Record<string, { body: string }> } = createRequire(import.meta.url)(
  '@iconify-json/fluent-emoji/icons.json',
);

const drawEmoji = ([name, x, y, size, degrees = 0]: PlacedEmoji) => {
  const emoji = emojiSet.icons[name];
  if (!emoji) throw new Error(`The set has no "${name}"`);
  const scale = size / emojiSet.height;
  return `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale}) translate(-16 -16)">${emoji.body}</g>`;
};

/** A diagonal gradient, from the lower left to the upper right. */
export const defineGradient = (width: number, height: number, colors: string[]) => `
    <linearGradient id="light" gradientUnits="userSpaceOnUse" x2="1"
      gradientTransform="scale(${width} ${height}) rotate(-30 .5 .5)">
      ${colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`).join('')}
    </linearGradient>`;

/** The background that all pictures have in common: a gradient, a pale circle in the middle and a pale floor. */
export const drawBackground = (width: number, height: number, colors: string[], haze = 1) => `
    ${defineGradient(width, height, colors)}
    <rect x="${-width}" y="${-height}" width="${width * 3}" height="${height * 3}" fill="url(#light)"/>
    <g fill="#fff" opacity="${haze}">
      <circle cx="${width / 2}" cy="${height * 0.52}" r="${height * 0.42}" opacity=".45"/>
      <circle cx="${width * 0.08}" cy="${height * 0.15}" r="${height * 0.28}" opacity=".2"/>
      <circle cx="${width * 0.95}" cy="${height * 0.2}" r="${height * 0.18}" opacity=".25"/>
      <ellipse cx="${width / 2}" cy="${height * 1.12}" rx="${width * 0.75}" ry="${height * 0.3}" opacity=".4"/>
    </g>`;

export const toSvg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const drawScene = ({ width, height, colors, emojis }: Scene) =>
  toSvg(
    width,
    height,
    (colors ? drawBackground(width, height, colors) : '') + emojis.map(drawEmoji).join(''),
  );
