import { drawBrandBackground, drawBrightLogo, drawLogo, drawTile } from './brand.ts';
import { toSvg } from './drawScene.ts';

/** In points. The App Store requires 1024 pixels and no transparency. */
const ICON = 512;

/** Android crops the layers of an icon to a shape in the middle. The margin only shows during animations. */
const LAYER = 216;
const MIDDLE = (LAYER * 2) / 3;
const MARGIN = (LAYER - MIDDLE) / 2;

const SPLASH = 240;
const NOTIFICATION = 48;

/** The app icon, the splash screen, the notification icon and the favicon. */
export const appIcons = {
  'launch/icon.png': toSvg(ICON, ICON, drawBrandBackground(ICON) + drawLogo(ICON, ICON * 0.62)),
  'launch/android-background.png': toSvg(
    LAYER,
    LAYER,
    `<g transform="translate(${MARGIN} ${MARGIN})">${drawBrandBackground(MIDDLE)}</g>`,
  ),
  'launch/android-foreground.png': toSvg(LAYER, LAYER, drawLogo(LAYER, MIDDLE * 0.62)),
  'launch/splash.png': toSvg(SPLASH, SPLASH, drawBrightLogo(SPLASH)),
  'launch/notification.png': toSvg(NOTIFICATION, NOTIFICATION, drawLogo(NOTIFICATION, NOTIFICATION * 0.92)),
  'launch/favicon.png': drawTile(48),
};
