/*
 * Describes the sports coaching universe by crossing six disciplines with three formats: at home
 * for 60 minutes, and by video for 40 or 60. `sessions` makes one category per format, with a
 * single subcategory that holds the disciplines. That gives 18 services, whose length and price
 * depend on the format alone.
 */
import { type Text, text } from '../../http/text.ts';
import { type CategoryOffer, question, type UniverseOffer } from './offer.ts';

/**
 * The first item becomes the end of the service reference, and `fitness` is also compared by name
 * in `sessions` to mark the popular service, so renaming it there and here goes together.
 */
const DISCIPLINES: [reference: string, title: Text, subtitle: Text][] = [
  ['fitness', text('Remise en forme', 'Fitness'), text('Cardio et renforcement', 'Cardio and strength')],
  ['yoga', text('Yoga', 'Yoga'), text('Souffle et souplesse', 'Breath and flexibility')],
  ['pilates', text('Pilates', 'Pilates'), text('Muscles profonds et posture', 'Core and posture')],
  ['boxing', text('Boxe', 'Boxing'), text('Technique et défoulement', 'Technique and letting off steam')],
  ['stretching', text('Étirements', 'Stretching'), text('Délie le dos', 'Loosens the back')],
  [
    'postnatal',
    text('Sport postnatal', 'Postnatal exercise'),
    text('Avec accord médical', 'With medical consent'),
  ],
];

/**
 * Service titles are the same in each format, so the reference tells them apart:
 * `at_home_coaching_60min_yoga` and `remote_coaching_60min_yoga`. `place` serves as both the
 * funnel title and the subcategory title.
 */
const sessions = (
  reference: string,
  title: Text,
  { place, minutes, price, picture }: { place: Text; minutes: number; price: number; picture: string },
): CategoryOffer => ({
  reference,
  title,
  funnelTitle: place,
  subcategories: [
    {
      reference: `${reference}_sessions`,
      title: place,
      picture,
      included: text(
        'Bilan de forme, séance sur mesure et exercices à refaire seul.',
        'Fitness check, tailored session and exercises to do on your own.',
      ),
      services: DISCIPLINES.map(([discipline, name, subtitle]) => ({
        reference: `${reference}_${discipline}`,
        title: name,
        subtitle,
        minutes,
        price,
        popular: discipline === 'fitness' || undefined,
      })),
    },
  ],
});

/**
 * The minimum price equals the cheapest session, 40 minutes by video at 2900, so one session is
 * enough to reach it.
 */
export const sportsCoaching: UniverseOffer = {
  reference: 'sports_coaching',
  hours: [7, 22],
  noticeHours: 4,
  minimumPrice: 2900,
  questions: [
    question(
      text('Le coach apporte-t-il du matériel ?', 'Does the coach bring equipment?'),
      text(
        'Oui : tapis, élastiques et haltères. Pour une séance en visio, une serviette suffit.',
        'Yes: mat, bands and weights. For a video session a towel is enough.',
      ),
    ),
  ],
  categories: [
    sessions('at_home_coaching_60min', text('Coaching à domicile', 'Home coaching'), {
      place: text('À domicile, 60 minutes', 'At home, 60 minutes'),
      minutes: 60,
      price: 5900,
      picture: 'coaching_at_home',
    }),
    sessions('remote_coaching_40min', text('Coaching en visio de 40 minutes', '40-minute video coaching'), {
      place: text('En visio, 40 minutes', 'By video, 40 minutes'),
      minutes: 40,
      price: 2900,
      picture: 'coaching_by_video',
    }),
    sessions('remote_coaching_60min', text('Coaching en visio de 60 minutes', '60-minute video coaching'), {
      place: text('En visio, 60 minutes', 'By video, 60 minutes'),
      minutes: 60,
      price: 3900,
      picture: 'coaching_by_video',
    }),
  ],
};
