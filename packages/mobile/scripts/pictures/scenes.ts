import type { Scene } from './drawScene.ts';

export const PEACH: Scene['colors'] = ['#fdccb5', '#FFE6F2'];
export const SAND: Scene['colors'] = ['#fdccb5', '#f7eddb'];
export const SKY: Scene['colors'] = ['#C0D3E5', '#E8F2F9'];
export const PINK: Scene['colors'] = ['#FFCDE5', '#FFE6F2'];
export const ROSE: Scene['colors'] = ['#FF82BF', '#FFCDE5'];
export const SUN: Scene['colors'] = ['#F6E066', '#FCF5CC'];
export const ORANGE: Scene['colors'] = ['#f99e7a', '#fdccb5'];

const banner = (colors: Scene['colors'], emojis: Scene['emojis']): Scene => ({
  width: 350,
  height: 80,
  colors,
  emojis,
});
export const square = (colors: Scene['colors'], emojis: Scene['emojis']): Scene => ({
  width: 80,
  height: 80,
  colors,
  emojis,
});
const illustration = (colors: Scene['colors'], emojis: Scene['emojis']): Scene => ({
  width: 335,
  height: 176,
  colors,
  emojis,
});
const portrait = (colors: Scene['colors'], person: string): Scene => ({
  width: 60,
  height: 60,
  colors,
  emojis: [[person, 30, 34, 52]],
});

/** The pictures in `packages/common`, by file name. */
export const sharedScenes: Record<string, Scene> = {
  'universes/haircut-banner.jpg': banner(PINK, [
    ['mirror', 95, 42, 50, -8],
    ['scissors', 175, 40, 62, -20],
    ['hair-pick', 255, 42, 48, 15],
    ['sparkles', 310, 26, 22],
    ['sparkles', 40, 50, 18],
  ]),
  'universes/massage-banner.jpg': banner(SAND, [
    ['candle', 95, 42, 50],
    ['lotus', 175, 42, 64],
    ['lotion-bottle', 255, 42, 52, 8],
    ['herb', 310, 30, 24, 20],
    ['herb', 40, 50, 22, -30],
  ]),
  'universes/beauty-banner.jpg': banner(ROSE, [
    ['nail-polish', 95, 42, 50, -10],
    ['lipstick', 175, 40, 62, 12],
    ['hibiscus', 255, 42, 50],
    ['sparkles', 310, 26, 22],
    ['sparkles', 40, 50, 18],
  ]),
  'universes/cleaning-banner.jpg': banner(SKY, [
    ['sponge', 95, 46, 48, -8],
    ['bucket', 175, 42, 62],
    ['broom', 255, 40, 58, 10],
    ['bubbles', 310, 28, 28],
    ['bubbles', 40, 44, 24],
  ]),
  'universes/sports-coaching-banner.jpg': banner(SUN, [
    ['stopwatch', 95, 42, 48, -8],
    ['running-shoe', 175, 42, 66, -6],
    ['boxing-glove', 255, 42, 50, 8],
    ['high-voltage', 310, 28, 22, 10],
    ['high-voltage', 40, 48, 18, -10],
  ]),
  'universes/childcare-banner.jpg': banner(ORANGE, [
    ['baby-bottle', 95, 42, 48, -12],
    ['teddy-bear', 175, 42, 64],
    ['kite', 255, 38, 52],
    ['balloon', 310, 32, 30, 8],
    ['crayon', 40, 46, 26],
  ]),
  'universes/haircut.jpg': square(PINK, [
    ['scissors', 40, 40, 52, -15],
    ['sparkles', 64, 16, 15],
  ]),
  'universes/massage.jpg': square(SAND, [
    ['lotus', 40, 40, 54],
    ['herb', 64, 16, 16, 20],
  ]),
  'universes/beauty.jpg': square(ROSE, [
    ['lipstick', 40, 41, 52, 12],
    ['sparkles', 64, 16, 15],
  ]),
  'universes/cleaning.jpg': square(SKY, [
    ['bucket', 40, 42, 52],
    ['bubbles', 64, 16, 18],
  ]),
  'universes/sports-coaching.jpg': square(SUN, [
    ['running-shoe', 40, 42, 54, -6],
    ['high-voltage', 64, 16, 15, 10],
  ]),
  'universes/childcare.jpg': square(ORANGE, [
    ['teddy-bear', 40, 42, 54],
    ['balloon', 65, 18, 20, 8],
  ]),
  'illustrations/everything-ok.jpg': illustration(SKY, [
    ['house-with-garden', 167, 98, 116],
    ['shield', 240, 118, 62, 6],
    ['check-mark-button', 240, 116, 24, 6],
    ['deciduous-tree', 84, 112, 66],
    ['sparkles', 112, 36, 24],
    ['sun', 282, 42, 42],
  ]),
  'illustrations/pro-with-medal.jpg': illustration(PEACH, [
    ['woman-office-worker-medium', 167, 94, 140],
    ['sports-medal', 188, 138, 50, 6],
    ['glowing-star', 92, 56, 34, -12],
    ['star', 62, 110, 24, 10],
    ['star', 278, 48, 26, 12],
  ]),
  'illustrations/puzzle-last-piece.jpg': illustration(SUN, [
    ['house', 96, 96, 92],
    ['puzzle-piece', 180, 92, 92, 12],
    ['spiral-calendar', 258, 100, 78, 6],
    ['sparkles', 210, 34, 24],
    ['sparkles', 40, 44, 20],
  ]),
  'illustrations/phone-pick-up.jpg': illustration(PINK, [
    ['mobile-phone', 167, 90, 112, 8],
    ['spiral-calendar', 90, 104, 76, -8],
    ['speech-balloon', 240, 58, 60],
    ['check-mark-button', 252, 122, 42, 8],
  ]),
  'recap/instant-tax-credit.jpg': illustration(SUN, [
    ['euro-banknote', 167, 88, 118, -8],
    ['coin', 108, 122, 56, -10],
    ['coin', 66, 84, 34, 12],
    ['high-voltage', 246, 82, 76, 10],
    ['sparkles', 286, 40, 24],
  ]),
  'recap/tax-modal.jpg': {
    width: 350,
    height: 197,
    colors: SAND,
    emojis: [
      ['receipt', 140, 102, 118, -6],
      ['coin', 222, 116, 74, 8],
      ['coin', 262, 86, 46, -8],
      ['broom', 72, 98, 84, -10],
      ['sparkles', 290, 44, 26],
    ],
  },
  'childcare/manager.jpg': {
    width: 96,
    height: 96,
    colors: PEACH,
    emojis: [['woman-office-worker-medium-light', 48, 54, 84]],
  },
  'childcare/recurring.png': { width: 40, height: 40, emojis: [['briefcase', 20, 20, 38]] },
  'childcare/night.png': { width: 40, height: 40, emojis: [['crescent-moon', 20, 20, 38]] },
  'childcare/day.png': { width: 40, height: 40, emojis: [['sun', 20, 20, 38]] },
  'illustrations/rating-request.png': {
    width: 220,
    height: 90,
    emojis: [
      ['star', 26, 56, 38, -16],
      ['star', 66, 40, 46, -8],
      ['glowing-star', 110, 42, 74],
      ['star', 154, 40, 46, 8],
      ['star', 194, 56, 38, 16],
    ],
  },
  'pros/search.jpg': {
    width: 245,
    height: 137,
    colors: SKY,
    emojis: [
      ['office-building', 122, 66, 88],
      ['house-with-garden', 48, 92, 66],
      ['houses', 198, 90, 68],
      ['deciduous-tree', 92, 104, 38],
      ['deciduous-tree', 150, 106, 34],
      ['fountain', 122, 110, 34],
    ],
  },
  'pros/woman-1.png': portrait(PEACH, 'woman-medium-light'),
  'pros/woman-2.png': portrait(SKY, 'woman-curly-hair-medium-dark'),
  'pros/woman-3.png': portrait(SUN, 'woman-blonde-hair-light'),
  'pros/woman-4.png': portrait(PINK, 'woman-red-hair-light'),
  'pros/man-1.png': portrait(SKY, 'man-medium-light'),
  'pros/man-2.png': portrait(PEACH, 'man-beard-medium'),
  'pros/man-3.png': portrait(PINK, 'man-curly-hair-dark'),
  'pros/man-4.png': portrait(SUN, 'man-red-hair-light'),
};

/** The pictures in `packages/mobile`, by file name. */
export const appScenes: Record<string, Scene> = {
  'get-matched.png': {
    width: 96,
    height: 80,
    emojis: [
      ['woman-curly-hair-medium', 32, 44, 54],
      ['girl-medium-light', 72, 54, 38],
      ['red-heart', 66, 18, 22, 10],
    ],
  },
  'push-notifications.png': {
    width: 260,
    height: 150,
    emojis: [
      ['mobile-phone', 130, 78, 124, -8],
      ['bell', 186, 48, 66, 14],
      ['speech-balloon', 64, 58, 58],
      ['sparkles', 222, 104, 28],
    ],
  },
  'tolvik.png': {
    width: 260,
    height: 150,
    emojis: [
      ['house-with-garden', 130, 74, 128],
      ['wrapped-gift', 196, 108, 68, 8],
      ['two-hearts', 60, 48, 46, -8],
      ['sparkles', 206, 34, 28],
    ],
  },
};
