/*
 * Holds the demo professionals and gives each one its ids. PROFILES lists what differs between
 * them, PROS fills in DEFAULTS and derives both ids, and findPro searches the result. Appointments
 * and absences are kept as day offsets, so that they move along with the current day. Demo
 * bookings refer to pros by public_id and reviews are picked by id, so both the first names and
 * the order of the list matter.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Country } from '@tolvik/common/country';
import { type Text, text } from '../http/text.ts';

/**
 * Only awayInDays and nearMinutes can be absent here; the other fields that a profile may omit are
 * filled in when PROS is built.
 */
export type Pro = {
  /**
   * Numbered from 101 by position in PROFILES. reviewsOf chooses comments by it, so another id can
   * change which reviews a pro shows.
   */
  id: number;
  /**
   * The first name in lower case after pro_, as in pro_mei.
   */
  public_id: string;
  first_name: string;
  gender: 'man' | 'woman';
  /** If false, the app shows a default picture. */
  hasPicture: boolean;
  /** "valid" while the pro works for the marketplace. */
  status: 'valid' | 'left';
  /**
   * findPro does not look at it. The demo bookings match it to the customer: Grace, Daniel and
   * Emily work for Oliver.
   */
  country: Country;
  universes: UniverseReference[];
  /** Working days, from 0 for Sunday to 6 for Saturday. */
  weekdays: number[];
  /**
   * Whole hours of the day: [7, 19] stands for 07:00 to 19:00.
   */
  hours: [start: number, end: number];
  /** When the pro has other appointments. For `nearMinutes` before and after, the pro is close to the customer. */
  busy: { inDays: number; from: string; to: string; nearMinutes?: number }[];
  /**
   * Day offsets like inDays, with 0 for today: [0, 4] covers today and the four days after it.
   * Absent when no leave is planned.
   */
  awayInDays?: [first: number, last: number];
  /**
   * Written by hand, not averaged from the rates in reviewsOf.
   */
  rating: number;
  /**
   * A stated total, not the number of comments available: reviewsOf returns three for 203 as for
   * 12, and none for 0.
   */
  reviews: number;
  sessions: number;
  age: number;
  intro: Text;
};

const MONDAY_TO_FRIDAY = [1, 2, 3, 4, 5];
const TUESDAY_TO_SATURDAY = [2, 3, 4, 5, 6];
const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];

/**
 * The "as const" keeps status at the literal type 'valid'; as a plain string it would not fit Pro.
 * The arrays are shared by the pros that take the defaults, so changing one in place would change
 * it for the others too.
 */
const DEFAULTS = {
  hasPicture: true,
  status: 'valid' as const,
  weekdays: EVERY_DAY,
  busy: [],
};

/** Fields with a default value are optional. */
type Profile = Omit<Pro, 'id' | 'public_id' | keyof typeof DEFAULTS> &
  Partial<Pick<Pro, keyof typeof DEFAULTS>>;

/**
 * Add new pros at the end: an insertion shifts the ids of those after it. First names must stay
 * unique, because public_id is built from them. Claire has left but stays in the list, as a past
 * booking still refers to her.
 */
const PROFILES: Profile[] = [
  {
    first_name: 'Fatou',
    gender: 'woman',
    country: 'FR',
    universes: ['cleaning'],
    hours: [7, 19],
    weekdays: MONDAY_TO_FRIDAY,
    busy: [
      { inDays: 1, from: '10:00', to: '12:00', nearMinutes: 90 },
      { inDays: 2, from: '08:00', to: '11:30' },
    ],
    rating: 4.9,
    reviews: 203,
    sessions: 512,
    age: 41,
    intro: text('Dix ans de métier et le souci du détail.', 'Ten years in the trade and an eye for detail.'),
  },
  {
    first_name: 'Sofia',
    gender: 'woman',
    country: 'FR',
    universes: ['cleaning', 'childcare'],
    hours: [8, 21],
    awayInDays: [9, 16],
    rating: 4.7,
    reviews: 58,
    sessions: 164,
    age: 29,
    intro: text('Ponctuelle et discrète.', 'Punctual and discreet.'),
  },
  {
    first_name: 'Thomas',
    gender: 'man',
    country: 'FR',
    universes: ['cleaning', 'sports_coaching'],
    hours: [7, 21],
    awayInDays: [0, 4],
    rating: 4.8,
    reviews: 31,
    sessions: 97,
    age: 38,
    intro: text('Coach le matin, ménage l’après-midi.', 'Coach in the morning, cleaner in the afternoon.'),
  },
  {
    first_name: 'Yasmine',
    gender: 'woman',
    country: 'FR',
    universes: ['childcare'],
    hours: [7, 23],
    rating: 5,
    reviews: 19,
    sessions: 64,
    age: 26,
    intro: text(
      'Étudiante en éducation, j’adore les histoires.',
      'Studying education, I love telling stories.',
    ),
  },
  {
    first_name: 'Mei',
    gender: 'woman',
    country: 'FR',
    universes: ['massage'],
    hours: [9, 23],
    weekdays: TUESDAY_TO_SATURDAY,
    busy: [{ inDays: 1, from: '14:00', to: '15:30', nearMinutes: 60 }],
    rating: 4.9,
    reviews: 127,
    sessions: 338,
    age: 45,
    intro: text('Formée au massage thaïlandais à Chiang Mai.', 'Trained in Thai massage in Chiang Mai.'),
  },
  {
    first_name: 'Karim',
    gender: 'man',
    country: 'FR',
    universes: ['massage', 'haircut'],
    hours: [8, 22],
    rating: 4.8,
    reviews: 94,
    sessions: 251,
    age: 33,
    intro: text('Des mains sûres, ciseaux ou huiles.', 'Steady hands, with scissors or oils.'),
  },
  {
    first_name: 'Amelie',
    gender: 'woman',
    country: 'FR',
    universes: ['haircut', 'beauty'],
    hours: [7, 20],
    weekdays: TUESDAY_TO_SATURDAY,
    busy: [
      { inDays: 1, from: '09:00', to: '10:30' },
      { inDays: 3, from: '13:00', to: '17:00', nearMinutes: 60 },
    ],
    rating: 4.8,
    reviews: 341,
    sessions: 890,
    age: 42,
    intro: text('Coloriste depuis quinze ans.', 'A colourist for fifteen years.'),
  },
  {
    first_name: 'Ines',
    gender: 'woman',
    country: 'FR',
    universes: ['beauty'],
    hours: [8, 22],
    awayInDays: [0, 2],
    rating: 4.7,
    reviews: 66,
    sessions: 183,
    age: 31,
    intro: text('Les ongles sont mon terrain de jeu.', 'Nails are my playground.'),
  },
  {
    first_name: 'Lucas',
    gender: 'man',
    country: 'FR',
    universes: ['haircut', 'sports_coaching'],
    hours: [9, 22],
    rating: 4.5,
    reviews: 12,
    sessions: 40,
    age: 24,
    intro: text(
      'Coupe homme et barbe, sans rendez-vous manqué.',
      "Men's cuts and beards, never a missed appointment.",
    ),
  },
  {
    first_name: 'Claire',
    gender: 'woman',
    country: 'FR',
    universes: ['haircut'],
    hours: [9, 18],
    hasPicture: false,
    status: 'left',
    rating: 4.4,
    reviews: 27,
    sessions: 75,
    age: 52,
    intro: text('Coiffeuse à domicile.', 'Home hairdresser.'),
  },
  {
    first_name: 'Grace',
    gender: 'woman',
    country: 'GB',
    universes: ['cleaning', 'beauty'],
    hours: [7, 21],
    busy: [{ inDays: 1, from: '10:00', to: '12:00', nearMinutes: 90 }],
    rating: 4.9,
    reviews: 148,
    sessions: 406,
    age: 47,
    intro: text('Une maison propre, et le sourire.', 'A clean home, and a smile.'),
  },
  {
    first_name: 'Daniel',
    gender: 'man',
    country: 'GB',
    universes: ['haircut', 'massage'],
    hours: [8, 23],
    rating: 4.8,
    reviews: 73,
    sessions: 219,
    age: 36,
    intro: text('Barbier et masseur sportif.', 'Barber and sports masseur.'),
  },
  {
    first_name: 'Emily',
    gender: 'woman',
    country: 'GB',
    universes: ['haircut', 'beauty', 'massage', 'cleaning'],
    hours: [7, 22],
    hasPicture: false,
    rating: 4.6,
    reviews: 22,
    sessions: 58,
    age: 28,
    intro: text('Je viens avec tout ce qu’il faut.', 'I bring everything we need.'),
  },
  {
    first_name: 'Nadia',
    gender: 'woman',
    country: 'FR',
    universes: ['massage'],
    hours: [9, 21],
    hasPicture: false,
    rating: 4.8,
    reviews: 39,
    sessions: 112,
    age: 36,
    intro: text('Le calme après la journée.', 'Calm after a long day.'),
  },
];

/**
 * The profile is spread last, so its values replace the defaults: Claire keeps 'left' and Fatou
 * her five weekdays. Fatou, at index 0, gets 101 and pro_fatou; Nadia, at index 13, gets 114.
 */
export const PROS: Pro[] = PROFILES.map((profile, index) => ({
  ...DEFAULTS,
  id: 101 + index,
  public_id: `pro_${profile.first_name.toLowerCase()}`,
  ...profile,
}));

/**
 * Compares the exact id, case included, and gives undefined when none matches. Pros who have left
 * are found too, so a caller that needs an active one must check status.
 */
export const findPro = (publicId: string) => PROS.find(({ public_id }) => public_id === publicId);
