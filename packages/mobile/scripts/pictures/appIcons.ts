import { drawBrandBackground, drawBrightMark, drawMark, drawTile } from './brand.ts';
import { toSvg } from './drawScene.ts';

/** The App Store takes 1024 pixels, without any transparency. */
const ICON = 512;

/** Android cuts a circle, a square or a drop out of the middle of its layers. The rest shows when they move. */
const LAYER = 216;
const MIDDLE = (LAYER * 2) / 3;
const MARGIN = (LAYER - MIDDLE) / 2;

const SPLASH = 240;
const NOTIFICATION = 48;

/** What phones and browsers show before the app has started, and beside its messages. */
export const appIcons = {
  'launch/icon.png': toSvg(ICON, ICON, drawBrandBackground(ICON) + drawMark(ICON, ICON * 0.62)),
  'launch/android-background.png': toSvg(
    LAYER,
    LAYER,
    `<g transform="translate(${MARGIN} ${MARGIN})">${drawBrandBackground(MIDDLE)}</g>`,
  ),
  'launch/android-foreground.png': toSvg(LAYER, LAYER, drawMark(LAYER, MIDDLE * 0.62)),
  'launch/splash.png': toSvg(SPLASH, SPLASH, drawBrightMark(SPLASH)),
  'launch/notification.png': toSvg(NOTIFICATION, NOTIFICATION, drawMark(NOTIFICATION, NOTIFICATION * 0.92)),
  'launch/favicon.png': drawTile(48),
};
