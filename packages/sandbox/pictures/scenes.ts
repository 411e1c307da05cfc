/** The colours of the background and of the circle, and the emojis, starting with the big one. */
export type Scene = { colours: [background: string, disc: string]; emojis: string[] };

const PEACH: Scene['colours'] = ['#ffe3d3', '#fff3ea'];
const ROSE: Scene['colours'] = ['#fcd9df', '#fff0f2'];
const SAND: Scene['colours'] = ['#f6e7c8', '#fdf6e6'];
const MINT: Scene['colours'] = ['#d3efe2', '#eefaf4'];
const SKY: Scene['colours'] = ['#d5e8f8', '#eef6fd'];
const LILAC: Scene['colours'] = ['#e6dcf7', '#f5f0fc'];

const scene = (colours: Scene['colours'], ...emojis: string[]): Scene => ({ colours, emojis });

export const CATALOGUE: Record<string, Scene> = {
  woman_hair: scene(PEACH, 'woman-getting-haircut-medium-light', 'scissors', 'sparkles'),
  hair_colour: scene(LILAC, 'artist-palette', 'woman-red-hair', 'sparkles'),
  hair_care: scene(MINT, 'lotion-bottle', 'herb', 'woman-curly-hair-medium-dark'),
  man_hair: scene(SKY, 'man-getting-haircut-medium', 'razor', 'barber-pole'),
  child_hair: scene(SAND, 'child-medium-light', 'scissors', 'balloon'),
  hands: scene(ROSE, 'nail-polish-medium-light', 'hibiscus', 'sparkles'),
  feet: scene(MINT, 'foot-medium', 'bubbles', 'hibiscus'),
  artificial_nails: scene(LILAC, 'nail-polish-medium-dark', 'gem-stone', 'sparkles'),
  hair_removal: scene(PEACH, 'honey-pot', 'feather', 'sun'),
  legs: scene(SKY, 'leg-medium-light', 'feather', 'sun'),
  body: scene(SAND, 'sun', 'feather', 'lotion-bottle'),
  face: scene(ROSE, 'mirror', 'feather', 'sparkles'),
  eyes: scene(LILAC, 'eye', 'feather', 'sparkles'),
  makeup: scene(ROSE, 'lipstick', 'mirror', 'sparkles'),
  massage: scene(MINT, 'woman-getting-massage-medium', 'candle', 'lotus'),
  face_care: scene(SAND, 'lotus', 'honey-pot', 'cucumber'),
  recurring_house_cleaning: scene(SKY, 'broom', 'calendar', 'sparkles'),
  spot_house_cleaning: scene(MINT, 'sponge', 'bubbles', 'sparkles'),
  deep_house_cleaning: scene(LILAC, 'bucket', 'sponge', 'sparkles'),
  end_of_tenancy_cleaning: scene(SAND, 'key', 'package', 'broom'),
  house_cleaning_products: scene(MINT, 'soap', 'herb', 'bubbles'),
  ironing: scene(SKY, 't-shirt', 'necktie', 'dress'),
  inside_windows: scene(SKY, 'window', 'sun', 'sponge'),
  fridge_and_oven: scene(PEACH, 'cooking', 'ice', 'sponge'),
  recurring_childcare: scene(SAND, 'teddy-bear', 'backpack', 'kite'),
  babysitting: scene(LILAC, 'baby-bottle', 'crescent-moon', 'teddy-bear'),
  coaching_at_home: scene(PEACH, 'woman-lifting-weights-medium', 'house', 'flexed-biceps-medium'),
  coaching_by_video: scene(
    SKY,
    'laptop',
    'person-in-lotus-position-medium-dark',
    'flexed-biceps-medium-light',
  ),
};

export const ARTICLES: Record<string, Scene> = {
  spring: scene(MINT, 'broom', 'tulip', 'sun'),
  self_care: scene(ROSE, 'candle', 'lotus', 'cherry-blossom'),
  back_to_school: scene(SAND, 'backpack', 'books', 'pencil'),
};

/** The first three are default pictures, for pros without a picture. */
export const PORTRAITS: Record<string, Scene> = {
  man: scene(SKY, 'man'),
  woman: scene(PEACH, 'woman'),
  dont_care: scene(SAND, 'person'),
  amelie: scene(ROSE, 'woman-blonde-hair-light'),
  fatou: scene(SAND, 'woman-curly-hair-dark'),
  ines: scene(PEACH, 'woman-medium'),
  karim: scene(SKY, 'man-beard-medium'),
  lucas: scene(MINT, 'man-medium-light'),
  mei: scene(LILAC, 'woman-light'),
  sofia: scene(MINT, 'woman-red-hair-light'),
  thomas: scene(SAND, 'man-blonde-hair-light'),
  yasmine: scene(SKY, 'woman-with-headscarf-medium'),
  grace: scene(LILAC, 'woman-curly-hair-medium-dark'),
  daniel: scene(PEACH, 'man-curly-hair-medium-dark'),
};

export const ACTIVITIES: Record<string, string> = {
  homework: 'pencil',
  games: 'puzzle-piece',
  park: 'playground-slide',
  crafts: 'artist-palette',
  meal: 'fork-and-knife-with-plate',
  bath: 'bathtub',
  reading: 'open-book',
  bedtime: 'crescent-moon',
};

/** Icons, saved as SVG. */
export const OPTIONS: Record<string, string> = {
  ironing: 't-shirt',
  house_cleaning_products: 'spray-bottle',
  inside_windows: 'grid-four',
  fridge_and_oven: 'oven',
};
