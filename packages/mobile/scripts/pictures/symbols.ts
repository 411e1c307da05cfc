import { drawTile } from './brand.ts';
import { toSvg } from './drawScene.ts';

const draw = (path: string, color: string) =>
  toSvg(
    24,
    24,
    `<path d="${path}" stroke="${color}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`,
  );

const drawOnCircle = (path: string) =>
  toSvg(
    24,
    24,
    `<circle cx="12" cy="12" r="12" fill="#ea663f"/><path d="${path}" stroke="#fff" stroke-width="2.5" stroke-linecap="round"/>`,
  );

const BACK_ARROW = 'M20 12H4m7-7-7 7 7 7';

export const symbols = {
  'symbols/back-arrow-grey.png': draw(BACK_ARROW, '#9B9B9B'),
  'symbols/back-arrow-orange.png': draw(BACK_ARROW, '#ea663f'),
  'symbols/button-plus.png': drawOnCircle('M7 12h10M12 7v10'),
  'symbols/button-minus.png': drawOnCircle('M7 12h10'),
  'symbols/logo-small.png': drawTile(40),
};
