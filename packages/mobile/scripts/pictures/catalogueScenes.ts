import type { PlacedEmoji, Scene } from './drawScene.ts';
import { ORANGE, PEACH, PINK, ROSE, SAND, SKY, SUN, square } from './scenes.ts';

/** The cleaning sheet shows these pictures at its full width, with text over the bottom. */
const wide = (emojis: PlacedEmoji[]): Scene => ({ width: 390, height: 280, colors: SKY, emojis });

const scenes: Record<string, Scene> = {
  hands: square(ROSE, [
    ['nail-polish-medium-light', 40, 42, 56],
    ['sparkles', 65, 16, 15],
  ]),
  feet: square(ROSE, [
    ['foot-medium-light', 38, 42, 54],
    ['hibiscus', 64, 18, 20],
  ]),
  artificial_nails: square(PINK, [
    ['hand-with-fingers-splayed-medium-light', 38, 43, 54, -6],
    ['gem-stone', 64, 18, 19, 8],
  ]),
  arms_and_legs_man: square(SKY, [
    ['flexed-biceps-medium', 38, 43, 54],
    ['razor', 63, 19, 24],
  ]),
  body_man: square(SKY, [
    ['man-standing-medium', 36, 42, 60],
    ['razor', 62, 20, 25],
  ]),
  face_man: square(SKY, [
    ['man-beard-medium', 38, 44, 56],
    ['razor', 64, 18, 24],
  ]),
  hair_removal_packages: square(PEACH, [
    ['leg-medium-light', 34, 43, 50],
    ['wrapped-gift', 60, 55, 27, 8],
  ]),
  legs: square(PEACH, [
    ['leg-medium-light', 38, 42, 56],
    ['feather', 64, 19, 21, 8],
  ]),
  body: square(PEACH, [
    ['woman-standing-medium-light', 36, 42, 60],
    ['feather', 61, 22, 25, 8],
  ]),
  face: square(PEACH, [
    ['woman-medium-light', 38, 44, 56],
    ['feather', 65, 18, 21, 8],
  ]),
  eyelash_extensions: square(PINK, [
    ['eye', 40, 43, 56],
    ['sparkles', 64, 17, 17],
  ]),
  lash_infills: square(PINK, [
    ['eyes', 40, 44, 50],
    ['paintbrush', 63, 19, 23],
  ]),
  eye_beauty: square(PINK, [
    ['woman-curly-hair-medium', 36, 44, 54],
    ['eye', 62, 20, 25],
  ]),
  makeup: square(ROSE, [
    ['lipstick', 38, 42, 52, 10],
    ['mirror', 62, 22, 24, 8],
  ]),
  makeup_lesson: square(ROSE, [
    ['lipstick', 38, 46, 50, 10],
    ['graduation-cap', 58, 20, 28, 12],
  ]),
  '30min': square(SAND, [
    ['person-getting-massage-medium-light', 38, 45, 54],
    ['stopwatch', 64, 18, 20, 8],
  ]),
  '60min': square(SAND, [
    ['lotus', 38, 44, 54],
    ['stopwatch', 64, 18, 20, 8],
  ]),
  '90min': square(SAND, [
    ['candle', 38, 44, 54],
    ['stopwatch', 64, 18, 20, 8],
  ]),
  hair_removal_man: square(SKY, [
    ['razor', 36, 42, 54],
    ['man-medium-light', 60, 52, 30],
  ]),
  woman: square(PINK, [
    ['woman-medium-light', 36, 44, 56],
    ['scissors', 63, 20, 23, -15],
  ]),
  man: square(SKY, [
    ['man-medium', 36, 44, 56],
    ['scissors', 63, 20, 23, -15],
  ]),
  child: square(SUN, [
    ['child-medium-light', 36, 44, 56],
    ['scissors', 63, 20, 23, -15],
  ]),
  massage_man: square(SAND, [
    ['man-getting-massage-medium', 40, 45, 56],
    ['herb', 64, 17, 18, 20],
  ]),
  massage_woman: square(SAND, [
    ['woman-getting-massage-medium-light', 40, 45, 56],
    ['hibiscus', 64, 17, 18],
  ]),
  at_home_coaching_60min: square(SUN, [
    ['woman-lifting-weights-medium', 40, 46, 54],
    ['house', 63, 18, 23],
  ]),
  remote_coaching_40min: square(ORANGE, [
    ['laptop', 40, 46, 58],
    ['person-cartwheeling-medium-light', 40, 38, 27],
  ]),
  remote_coaching_60min: square(ORANGE, [
    ['laptop', 40, 46, 58],
    ['person-in-lotus-position-medium', 40, 38, 27],
  ]),
  deep_house_cleaning: square(SKY, [
    ['sponge', 34, 46, 46, -8],
    ['soap', 58, 54, 26, 8],
    ['bubbles', 60, 20, 24],
  ]),
  end_of_tenancy_cleaning: square(SKY, [
    ['package', 38, 44, 52],
    ['key', 62, 22, 26, 10],
  ]),
  recurring_house_cleaning: square(SKY, [
    ['broom', 36, 42, 52, -8],
    ['spiral-calendar', 60, 54, 27, 6],
  ]),
  spot_house_cleaning: square(SKY, [
    ['bucket', 38, 44, 52],
    ['sparkles', 63, 18, 19],
  ]),
  recurring_house_cleaning_rectangle: wide([
    ['house-with-garden', 195, 118, 150],
    ['broom', 296, 134, 92, 10],
    ['spiral-calendar', 94, 140, 82, -8],
    ['sparkles', 282, 50, 28],
    ['bubbles', 104, 56, 36],
  ]),
  spot_house_cleaning_rectangle: wide([
    ['bucket', 195, 120, 140],
    ['sponge', 296, 150, 76, 8],
    ['lotion-bottle', 96, 134, 92, -6],
    ['bubbles', 284, 66, 52],
    ['sparkles', 112, 50, 28],
  ]),
};

/** The file names are the references of the catalogue. */
export const catalogueScenes = Object.fromEntries(
  Object.entries(scenes).map(([reference, scene]) => [`catalog/${reference}.jpg`, scene]),
);
