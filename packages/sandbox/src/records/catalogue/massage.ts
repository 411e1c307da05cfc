/*
 * Describes the massage universe from one table of massages, arranged in two ways. The price list
 * groups by duration and has a separate service for each massage and length, while the booking
 * funnel has one service per massage with its lengths as `kinds`. Both build references as massage
 * plus minutes, such as `relaxing_massage_60`, and this is what links a choice in the funnel to
 * its entry in the price list. Men's massages are copies with other references; the prenatal
 * massage and the facials are for women.
 */
import { type Text, text } from '../../http/text.ts';
import {
  type CategoryOffer,
  question,
  type Service,
  type SubcategoryOffer,
  service,
  type UniverseOffer,
} from './offer.ts';

const INCLUDED = text(
  'Table de massage, huiles, serviettes et musique douce.',
  'Massage table, oils, towels and soft music.',
);
/**
 * HTML, unlike INCLUDED. It goes on the massages in both arrangements, but not on the facials.
 */
const WARNING = text(
  '<p>Nos massages sont des massages de bien-être.</p><p>Ils ne remplacent pas un avis médical.</p>',
  '<p>Our massages are for well-being.</p><p>They do not replace medical advice.</p>',
);

type Massage = {
  reference: string;
  title: Text;
  subtitle: Text;
  /**
   * Cents by length in minutes. A length that is absent is not offered. At least one is needed,
   * because `groupedByMassage` takes the smallest key.
   */
  prices: Record<number, number>;
  /**
   * Marks the 60-minute version alone as popular, so it has no effect on a massage without that
   * length.
   */
  isPopular?: boolean;
};

const massage = (
  reference: string,
  title: Text,
  subtitle: Text,
  prices: Massage['prices'],
  isPopular?: boolean,
): Massage => ({ reference, title, subtitle, prices, isPopular });

/**
 * The order here is the order of display in both arrangements. Add a massage here if it is for
 * women and men alike, since the men's list is derived from this one.
 */
const MASSAGES = [
  massage(
    'relaxing_massage',
    text('Massage relaxant', 'Relaxing massage'),
    text('Des gestes lents et enveloppants', 'Slow and soothing movements'),
    { 30: 4900, 60: 7500, 90: 10500 },
    true,
  ),
  massage(
    'deep_tissue_massage',
    text('Massage profond', 'Deep tissue massage'),
    text('Dénoue les tensions', 'Releases tension'),
    { 60: 7900, 90: 10900 },
  ),
  massage(
    'thai_massage',
    text('Massage thaïlandais', 'Thai massage'),
    text('Étirements et pressions, habillé', 'Stretches and pressure, fully dressed'),
    { 60: 7900, 90: 10900 },
  ),
  massage(
    'sports_massage',
    text('Massage sportif', 'Sports massage'),
    text('Avant ou après l’effort', 'Before or after exercise'),
    { 30: 5200, 60: 7900 },
  ),
  massage(
    'foot_reflexology',
    text('Réflexologie plantaire', 'Foot reflexology'),
    text('Tout passe par les pieds', 'It all starts with the feet'),
    { 30: 4900, 60: 7500 },
  ),
];

/** Men's massages have their own references, because a booking does not contain the category. */
const MASSAGES_FOR_MEN = MASSAGES.map((one) => ({ ...one, reference: `${one.reference}_man` }));

/**
 * Kept out of MASSAGES so that no men's copy is made of it. It is added by hand to the women's
 * price list and funnel.
 */
const PRENATAL = massage(
  'prenatal_massage',
  text('Massage prénatal', 'Pregnancy massage'),
  text('À partir du quatrième mois', 'From the fourth month'),
  { 60: 7900 },
);

/**
 * The groups of the price list. A length used in `prices` but absent here would show up in the
 * funnel and have no entry in the price list.
 */
const LENGTHS = [30, 60, 90];

/**
 * Not split by duration: the same object goes into the women's price list and funnel, so its
 * references agree in both without further work.
 */
const FACE_CARE: SubcategoryOffer = {
  reference: 'face_care',
  title: text('Soins du visage', 'Facials'),
  picture: 'face_care',
  included: text(
    'Démaquillage, soin et massage du visage avec des produits naturels.',
    'Cleansing, treatment and facial massage with natural products.',
  ),
  services: [
    service('radiance_care', 'Soin éclat', 'Radiance facial', 45, 5900, { popular: true }),
    service('purifying_care', 'Soin purifiant', 'Purifying facial', 60, 6900),
    service('face_care_scrub', 'Gommage du visage', 'Facial scrub', 20, 2500),
    service('face_care_anti_ageing', 'Soin anti-âge', 'Anti-ageing facial', 60, 7500),
    service('face_care_moisturising', 'Soin hydratant', 'Moisturising facial', 45, 5900),
    service('eye_care', 'Soin contour des yeux', 'Eye treatment', 15, 1500, {
      bonus: true,
      subtitle: text('En complément d’un soin du visage', 'On top of a facial'),
    }),
  ],
};

/** The price list: each massage has an entry for each duration. */
const pricedByLength = (massages: Massage[], spotlight?: number): SubcategoryOffer[] =>
  LENGTHS.map((minutes) => ({
    reference: `${minutes}min`,
    title: text(`${minutes} minutes`, `${minutes} minutes`),
    picture: 'massage',
    included: INCLUDED,
    services: massages.flatMap(({ reference, title, subtitle, prices, isPopular }): Service[] => {
      // Skips a massage that does not come in this length. `flatMap` removes the empty array, so
      // the 30-minute group for women holds three massages and the 60-minute group six.
      const price = prices[minutes];
      if (!price) return [];
      // One length per massage is highlighted, otherwise the relaxing massage would appear three
      // times among the popular services. The men's list passes no `spotlight`, so its favourite
      // is popular without a position.
      const isFavourite = isPopular && minutes === 60;
      return [
        {
          reference: `${reference}_${minutes}`,
          title: text(`${title.fr} (${minutes} min)`, `${title.en} (${minutes} min)`),
          subtitle,
          minutes,
          price,
          warning: WARNING,
          popular: isFavourite || undefined,
          spotlight: isFavourite ? spotlight : undefined,
        },
      ];
    }),
  }));

/** The booking funnel: each massage has one entry, and the customer then chooses the duration. */
const groupedByMassage = (massages: Massage[]): SubcategoryOffer => ({
  reference: 'massages',
  title: text('Massages', 'Massages'),
  picture: 'massage',
  included: INCLUDED,
  services: massages.map(({ reference, title, subtitle, prices, isPopular = false }) => {
    // Object keys are strings, hence `Number`. Integer keys are listed in ascending order, so
    // `kinds` runs from the shortest to the longest however `prices` is written.
    const lengths = Object.keys(prices).map(Number);
    // Supplies the length and price shown before the customer chooses: 30 minutes at 4900 for the
    // relaxing massage, 60 minutes at 7900 for deep tissue.
    const shortest = Math.min(...lengths);
    return {
      reference,
      title,
      subtitle,
      minutes: shortest,
      price: prices[shortest] ?? 0,
      warning: WARNING,
      kinds: lengths.map((minutes) => ({
        reference: `${reference}_${minutes}`,
        title: text(`${minutes} minutes`, `${minutes} minutes`),
        duration: minutes,
        popular: isPopular && minutes === 60,
      })),
    };
  }),
});

/**
 * Wraps both the price list and the funnel, which gives the category the same reference and titles
 * in the two.
 */
const forWomen = (subcategories: SubcategoryOffer[]): CategoryOffer => ({
  reference: 'massage_woman',
  title: text('Femme', "Women's massage"),
  funnelTitle: text('Femme', 'Woman'),
  subcategories,
});

const forMen = (subcategories: SubcategoryOffer[]): CategoryOffer => ({
  reference: 'massage_man',
  title: text('Homme', "Men's massage"),
  funnelTitle: text('Homme', 'Man'),
  subcategories,
});

export const massages: UniverseOffer = {
  reference: 'massage',
  hours: [8, 23],
  noticeHours: 2,
  minimumPrice: 4900,
  questions: [
    question(
      text('Le masseur apporte-t-il sa table ?', 'Does the masseur bring the table?'),
      text(
        'Oui, avec les huiles et les serviettes. Prévoyez un espace de deux mètres sur trois.',
        'Yes, with oils and towels. Please keep a space of two by three metres.',
      ),
    ),
    question(
      text('Puis-je être massé enceinte ?', 'Can I have a massage while pregnant?'),
      text(
        'Oui, dès le quatrième mois, avec le massage prénatal.',
        'Yes, from the fourth month, with the pregnancy massage.',
      ),
    ),
  ],
  categories: [
    forWomen([...pricedByLength([...MASSAGES, PRENATAL], 2), FACE_CARE]),
    forMen(pricedByLength(MASSAGES_FOR_MEN)),
  ],
  funnelCategories: [
    forWomen([groupedByMassage([...MASSAGES, PRENATAL]), FACE_CARE]),
    forMen([groupedByMassage(MASSAGES_FOR_MEN)]),
  ],
};
