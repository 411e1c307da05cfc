import { LOGO } from '../../src/ui/images/logo.ts';
import { defineGradient, drawBackground, toSvg } from './drawScene.ts';

/** The colours of the primary buttons. */
const COLORS = ['#EB8030', '#ea663f', '#F261A1'];

/** The opacity of the white shapes in the background. Lower than in other pictures, because the logo is white too. */
const HAZE = 0.25;

export const drawBrandBackground = (size: number) => drawBackground(size, size, COLORS, HAZE);

/** The logo in the middle of a square. */
export const drawLogo = (square: number, width: number, color = '#fff') => {
  const start = (square - width) / 2;
  return `<path transform="translate(${start} ${start}) scale(${width / LOGO.size})" d="${LOGO.path}"
    stroke="${color}" stroke-width="${LOGO.strokeWidth}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
};

export const drawBrightLogo = (size: number) =>
  defineGradient(LOGO.size, LOGO.size, COLORS) + drawLogo(size, size, 'url(#light)');

/** The app icon with rounded corners, for places where the system does not round them. */
export const drawTile = (size: number) =>
  toSvg(
    size,
    size,
    `<clipPath id="tile"><rect width="${size}" height="${size}" rx="${size * 0.25}"/></clipPath>
    <g clip-path="url(#tile)">${drawBrandBackground(size)}${drawLogo(size, size * 0.72)}</g>`,
  );
