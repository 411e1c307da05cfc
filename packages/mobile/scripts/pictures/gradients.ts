import { toSvg } from './drawScene.ts';

type Glow = [color: string, x: number, y: number, radius: number];

/** Small files are enough: the pictures are blurred, and screens stretch them. */
const WIDTH = 60;

/** For a picture that ends above the bottom of its screen: without the fade, its edge would show. */
const FADE_TO_WHITE = `
    <linearGradient id="fade" x2="0" y2="1">
      <stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff"/>
    </linearGradient>
    <rect width="100%" height="100%" fill="url(#fade)"/>`;

const drawGlows = (height: number, ground: string, glows: Glow[], cover = '') =>
  toSvg(
    WIDTH,
    height,
    `<filter id="soft" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="9"/></filter>
    <rect width="${WIDTH}" height="${height}" fill="${ground}"/>
    <g filter="url(#soft)">
      ${glows.map(([color, x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`).join('')}
    </g>${cover}`,
  );

/** Light enough for dark text. */
export const gradients = {
  'gradients/home.png': drawGlows(
    70,
    '#fdf3f0',
    [
      ['#fdccb5', 6, 4, 24],
      ['#FFCDE5', 56, 14, 22],
      ['#FCF5CC', 30, 40, 16],
      ['#fdccb5', 60, 62, 14],
      ['#FFE6F2', 6, 60, 18],
    ],
    FADE_TO_WHITE,
  ),
  'gradients/background.png': drawGlows(50, '#fdf3f0', [
    ['#fdccb5', 0, 10, 20],
    ['#FFCDE5', 58, 4, 20],
    ['#FCF5CC', 34, 44, 14],
  ]),
  'gradients/loader.jpg': drawGlows(60, '#FFE6F2', [
    ['#f99e7a', 2, 2, 20],
    ['#FF82BF', 60, 8, 18],
    ['#fdccb5', 28, 34, 18],
    ['#FCF5CC', 58, 54, 14],
  ]),
  'membership/club-header.jpg': drawGlows(70, '#fdccb5', [
    ['#f99e7a', 0, 0, 24],
    ['#FF82BF', 60, 10, 20],
    ['#F6E066', 10, 60, 16],
    ['#FFCDE5', 50, 62, 18],
  ]),
};
