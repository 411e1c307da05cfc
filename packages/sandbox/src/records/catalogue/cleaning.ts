/*
 * Builds the cleaning universe for one country from a list of cleanings priced by the hour. The
 * records in HOUSE_CLEANINGS are filtered by country, split by `recurrent` into two categories and
 * mapped to services of 60 minutes. For France that leaves one cleaning in each category, for
 * Great Britain one recurring and three one-off. Durations, options and HTML content do not go
 * into the universe: they stay on the exported records, beside the exported option list.
 */
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import type { Country } from '@tolvik/common/country';
import { type Multilingual, sandboxUrl, type Text, text } from '../../http/text.ts';
import { question, type Service, type SubcategoryOffer, service, type UniverseOffer } from './offer.ts';

/** A kind of cleaning, with prices for an hour. */
export type HouseCleaning = {
  /**
   * Also the name of the picture, since `toService` copies it to `picture`, so a new reference
   * needs a PNG of the same name.
   */
  reference: string;
  title: Text;
  /** HTML. */
  content: Text;
  /**
   * Cents, for zone 1 in France. 2490 becomes 2250 in zone 1 in Great Britain: 2490 × 0.9 = 2241,
   * rounded to the nearest 50.
   */
  price: number;
  /**
   * Stated for each cleaning, because `toPrestation` would otherwise take 75% of `price`: 1850
   * instead of 2490 for the regular cleaning.
   */
  memberPrice: number;
  /**
   * Decides the category in `cleaning`, and whether `toService` gives a spotlight position.
   */
  recurrent: boolean;
  popular: boolean;
  /**
   * A country that is not listed here does not get the cleaning in its universe at all.
   */
  countries: Country[];
  /** In minutes, shortest first. */
  durations: number[];
  /** The options that can be booked with it. */
  options: OptionReference[];
};

/**
 * A closed list, so that a typo in the `options` of a cleaning fails type checking.
 */
type OptionReference = 'ironing' | 'house_cleaning_products' | 'inside_windows' | 'fridge_and_oven';

/**
 * Includes both ends when the distance is a multiple of `step`: 120 to 360 by 30 has 240 / 30 + 1
 * = 9 entries. Otherwise the fraction of the length is dropped and the list stops below `to`.
 */
const range = (from: number, to: number, step: number) =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step);

export const HOUSE_CLEANINGS: HouseCleaning[] = [
  {
    reference: 'recurring_house_cleaning',
    title: text('Ménage régulier', 'Regular cleaning'),
    content: text(
      '<p>La même personne, au même moment, au rythme qui vous convient.</p>\n<ul><li>Sols, poussières et surfaces</li>\n<li>Cuisine et salle de bains</li>\n<li>Sans engagement</li></ul>',
      '<p>The same person, at the same time, as often as you like.</p>\n<ul><li>Floors, dusting and surfaces</li>\n<li>Kitchen and bathroom</li>\n<li>No commitment</li></ul>',
    ),
    price: 2490,
    memberPrice: 2490,
    recurrent: true,
    popular: true,
    countries: ['FR', 'GB'],
    durations: range(120, 360, 30),
    options: ['ironing', 'house_cleaning_products', 'inside_windows'],
  },
  {
    reference: 'spot_house_cleaning',
    title: text('Ménage ponctuel', 'One-off cleaning'),
    content: text(
      '<p>Un coup de propre quand vous en avez besoin.</p>\n<ul><li>Sols, poussières et surfaces</li>\n<li>Cuisine et salle de bains</li></ul>',
      '<p>A good clean whenever you need one.</p>\n<ul><li>Floors, dusting and surfaces</li>\n<li>Kitchen and bathroom</li></ul>',
    ),
    price: 2890,
    memberPrice: 2490,
    recurrent: false,
    popular: false,
    countries: ['FR', 'GB'],
    durations: range(120, 480, 30),
    options: ['ironing', 'house_cleaning_products', 'inside_windows', 'fridge_and_oven'],
  },
  {
    reference: 'deep_house_cleaning',
    title: text('Grand ménage', 'Deep cleaning'),
    content: text(
      '<p>Du sol au plafond, intérieur des placards compris.</p>\n<ul><li>Four, réfrigérateur et hotte</li>\n<li>Plinthes, portes et interrupteurs</li></ul>',
      '<p>From top to bottom, inside the cupboards too.</p>\n<ul><li>Oven, fridge and extractor</li>\n<li>Skirting boards, doors and switches</li></ul>',
    ),
    price: 3290,
    memberPrice: 2890,
    recurrent: false,
    popular: false,
    countries: ['GB'],
    durations: range(180, 480, 60),
    options: ['house_cleaning_products', 'inside_windows'],
  },
  {
    reference: 'end_of_tenancy_cleaning',
    title: text('Ménage de fin de bail', 'End of tenancy cleaning'),
    content: text(
      '<p>Pour rendre les clés sereinement.</p>\n<ul><li>La liste de contrôle des agences</li>\n<li>Appareils et placards vidés compris</li></ul>',
      '<p>Hand the keys back with peace of mind.</p>\n<ul><li>Follows the checklist of agencies</li>\n<li>Appliances and emptied cupboards included</li></ul>',
    ),
    price: 3490,
    memberPrice: 2990,
    recurrent: false,
    popular: false,
    countries: ['GB'],
    durations: range(240, 480, 60),
    options: ['house_cleaning_products', 'inside_windows'],
  },
];

type OptionOffer = Multilingual<Omit<PrestationOption, 'pricing'>> & { title: Text; price: number };

/**
 * Repeats the title inside `info` and derives both file paths from the reference: `ironing` gives
 * ironing.svg for the icon and ironing.png for the picture.
 */
const option = (reference: OptionReference, title: Text, price: number, content: Text): OptionOffer => ({
  reference,
  title,
  price,
  icon: sandboxUrl(`/pictures/options/${reference}.svg`),
  info: { title, content, image_urls: { mobile: sandboxUrl(`/pictures/catalogue/${reference}.png`) } },
});

/** Their hourly price is added to that of the cleaning. */
export const CLEANING_OPTIONS = [
  option(
    'ironing',
    text('Repassage', 'Ironing'),
    0,
    text(
      'Comptez environ cinq chemises par demi-heure, sur la durée que vous avez choisie.',
      'Allow about half an hour for five shirts, within the time you booked.',
    ),
  ),
  option(
    'house_cleaning_products',
    text('Produits ménagers', 'Cleaning products'),
    200,
    text(
      'Votre pro apporte des produits écologiques. Prévoyez un aspirateur et un balai.',
      'Your pro brings eco-friendly products. Please provide a vacuum cleaner and a broom.',
    ),
  ),
  option(
    'inside_windows',
    text('Vitres', 'Windows'),
    100,
    text(
      'Les vitres intérieures, accessibles sans échelle.',
      'The inside of the windows that can be reached without a ladder.',
    ),
  ),
  option(
    'fridge_and_oven',
    text('Réfrigérateur et four', 'Fridge and oven'),
    100,
    text(
      'Videz et débranchez le réfrigérateur avant le rendez-vous.',
      'Empty and unplug the fridge beforehand.',
    ),
  ),
];

/**
 * `minutes` is fixed at 60 so that the length of the service agrees with its hourly price. A
 * recurring cleaning takes spotlight position 3, so a second one in the same country would claim
 * the same position.
 */
const toService = ({ reference, title, price, memberPrice, popular, recurrent }: HouseCleaning): Service => ({
  reference,
  title,
  minutes: 60,
  price,
  memberPrice,
  popular,
  picture: reference,
  spotlight: recurrent ? 3 : undefined,
});

const subcategory = (reference: string, title: Text, services: Service[]): SubcategoryOffer => ({
  reference,
  title,
  picture: reference,
  included: text(
    'Sols, poussières, cuisine, sanitaires et lits.',
    'Floors, dusting, kitchen, bathroom and making the beds.',
  ),
  services,
});

/**
 * A function and not a constant, because the services depend on the country. The categories
 * themselves do not: without any matching cleaning, the recurring one would still hold the
 * products and the one-off one would be empty.
 */
export const cleaning = (country: Country): UniverseOffer => {
  const offered = HOUSE_CLEANINGS.filter(({ countries }) => countries.includes(country));
  // An extra with a price but a length of zero minutes. `memberPrice` repeats the 200 because the
  // default would be 150. The option with the same reference in CLEANING_OPTIONS has its own copy
  // of this price.
  const products = service('house_cleaning_products', 'Produits ménagers', 'Cleaning products', 0, 200, {
    memberPrice: 200,
    picture: 'house_cleaning_products',
  });
  const regular = text('Ménage régulier', 'Regular cleaning');
  const oneOff = text('Ménage ponctuel', 'One-off cleaning');
  return {
    reference: 'cleaning',
    hours: [7, 21],
    noticeHours: 14,
    questions: [
      question(
        text('Qui fournit les produits et le matériel ?', 'Who provides products and equipment?'),
        text(
          'Vous, sauf si vous avez choisi l’option produits ménagers.',
          'You do, unless you chose the cleaning products option.',
        ),
      ),
      question(
        text('Dois-je être présent ?', 'Do I need to be at home?'),
        text(
          'Au premier rendez-vous, oui. Ensuite, vous pouvez confier vos clés.',
          'For the first appointment, yes. After that you can hand over your keys.',
        ),
      ),
    ],
    categories: [
      {
        reference: 'recurring',
        title: regular,
        subcategories: [
          subcategory('recurring_house_cleaning', regular, [
            ...offered.filter(({ recurrent }) => recurrent).map(toService),
            products,
          ]),
        ],
      },
      {
        reference: 'spot',
        title: oneOff,
        subcategories: [
          subcategory(
            'spot_house_cleaning',
            oneOff,
            offered.filter(({ recurrent }) => !recurrent).map(toService),
          ),
        ],
      },
    ],
  };
};
