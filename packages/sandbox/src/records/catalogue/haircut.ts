/*
 * Describes the haircut universe as constant data: categories for women, men and children, with
 * their services, lengths and prices. `toUniverse` turns it into the API format and converts the
 * prices, which are written in cents for zone 1 in France. The offer is the same for each country,
 * and without separate funnel categories `new_categories` stays undefined. The lists in combos.ts
 * refer to services here by reference, so a service that is renamed in one place loses its
 * reduction unless the other follows.
 */
import { text } from '../../http/text.ts';
import { question, service, type UniverseOffer } from './offer.ts';

/**
 * Shared by the cutting subcategories of women, men and children, so a change of wording shows in
 * the three of them. It is the default for their services, which `toPrestation` uses when a
 * service has no `included` of its own.
 */
const CUT_INCLUDED = text(
  'Diagnostic, coupe, coiffage et conseils. Le matériel est fourni, et le sol est balayé avant de partir.',
  'Consultation, cut, styling and advice. All equipment is provided, and the floor is swept before leaving.',
);
/**
 * The default for the women's colour subcategory. Men's colour sits among cuts and beard trims, so
 * `man_color` passes this text as its own `included`; without that it would promise a cut and
 * styling.
 */
const COLOUR_INCLUDED = text(
  'Diagnostic, produits professionnels sans ammoniaque, pose et rinçage.',
  'Consultation, professional ammonia-free products, application and rinse.',
);

/**
 * For services whose one extra field is `complex`. Highlights are also popular and therefore write
 * the flag out. `service` spreads this object into a new one, so sharing it between services does
 * not tie them together. `complex` reaches the API unchanged, and one entry in combos.ts sets
 * `combo_include_complex_prestations`.
 */
const TECHNICAL = { complex: true } as const;

/**
 * The minimum price of 3500 is above several single services, such as a shampoo at 800. It is
 * converted like a price: 3150 in Great Britain, and 2650 for members in France, since 2625 rounds
 * up to the next 50. With a closing hour of 22, an earliest appointment at 21:00 or later moves to
 * 07:00 on the next day. Spotlight positions, 1 for the women's cut and 6 for the men's, share one
 * numbering with the other universes, so pick a free one.
 */
export const haircut: UniverseOffer = {
  reference: 'haircut',
  hours: [7, 22],
  noticeHours: 2,
  minimumPrice: 3500,
  questions: [
    question(
      text('Le coiffeur apporte-t-il son matériel ?', 'Does the hairdresser bring the equipment?'),
      text(
        'Oui : ciseaux, sèche-cheveux, cape et produits. Prévoyez une chaise et deux serviettes.',
        'Yes: scissors, hairdryer, gown and products. Please have a chair and two towels ready.',
      ),
    ),
    question(
      text('Faut-il se laver les cheveux avant ?', 'Should I wash my hair before?'),
      text(
        'Inutile si vous avez réservé un shampooing. Sinon, des cheveux propres et humides sont parfaits.',
        'No need if you booked a shampoo. If not, clean and damp hair is perfect.',
      ),
    ),
  ],
  categories: [
    {
      reference: 'woman',
      title: text('Femme', "Women's hair"),
      funnelTitle: text('Femme', 'Woman'),
      subcategories: [
        {
          reference: 'woman_cut_and_styling',
          title: text('Coupe et coiffage', 'Cut and styling'),
          picture: 'woman_hair',
          included: CUT_INCLUDED,
          services: [
            service('woman_cut', 'Coupe et brushing', 'Cut and blow-dry', 60, 4900, {
              popular: true,
              spotlight: 1,
            }),
            service('woman_shampoo', 'Shampooing', 'Shampoo', 10, 800),
            service('woman_blow_dry', 'Brushing', 'Blow-dry', 30, 3500),
            service('woman_fringe', 'Coupe de la frange', 'Fringe trim', 15, 1500),
            service('woman_curls', 'Boucles ou wavy', 'Curls or waves', 40, 3900),
            service('woman_updo', 'Chignon', 'Updo', 60, 6500, {
              subtitle: text('Mariage, soirée, cérémonie', 'Wedding, party, ceremony'),
            }),
          ],
        },
        {
          reference: 'woman_colouring',
          title: text('Couleur', 'Colour'),
          picture: 'hair_colour',
          included: COLOUR_INCLUDED,
          services: [
            service('woman_color', 'Coloration des racines', 'Root colour', 75, 5500, TECHNICAL),
            service('woman_fullcolor', 'Coloration complète', 'Full colour', 90, 6900, TECHNICAL),
            service('woman_streaks', 'Mèches', 'Streaks', 120, 8500, TECHNICAL),
            service('woman_hair_highlighting', 'Balayage', 'Highlights', 120, 9500, {
              complex: true,
              popular: true,
            }),
            service('tie_and_dye', 'Ombré hair', 'Ombré', 135, 10900, TECHNICAL),
            service('haircare_patina', 'Patine', 'Toner', 20, 2900, {
              subtitle: text('Ravive les reflets', 'Revives the highlights'),
            }),
          ],
        },
        {
          reference: 'woman_haircare',
          title: text('Soins et matière', 'Care and texture'),
          picture: 'hair_care',
          included: text(
            'Diagnostic, soin adapté et coiffage.',
            'Consultation, matching treatment and styling.',
          ),
          services: [
            service('haircare_mask', 'Masque nourrissant', 'Nourishing mask', 15, 1900, { bonus: true }),
            service('brazilian_smoothing', 'Lissage brésilien', 'Brazilian blow-dry', 150, 14900),
            service('woman_hair_permanent', 'Permanente', 'Perm', 120, 9500, TECHNICAL),
          ],
        },
      ],
    },
    {
      reference: 'man',
      title: text('Homme', "Men's hair"),
      funnelTitle: text('Homme', 'Man'),
      subcategories: [
        {
          reference: 'man_hair',
          title: text('Cheveux et barbe', 'Hair and beard'),
          picture: 'man_hair',
          included: CUT_INCLUDED,
          services: [
            service('man_cut', 'Coupe homme', "Men's cut", 30, 3200, { popular: true, spotlight: 6 }),
            service('man_cut_beard', 'Coupe et barbe', 'Cut and beard', 45, 4500),
            service('man_beard', 'Taille de barbe', 'Beard trim', 20, 2000),
            service('man_shampoo', 'Shampooing', 'Shampoo', 5, 500),
            service('man_color', 'Coloration', 'Colour', 45, 3900, { included: COLOUR_INCLUDED }),
          ],
        },
      ],
    },
    {
      reference: 'child',
      title: text('Enfant', "Children's hair"),
      funnelTitle: text('Enfant (moins de 12 ans)', 'Child (under 12)'),
      subcategories: [
        {
          reference: 'child_hair',
          title: text('Coupe enfant', "Children's cut"),
          picture: 'child_hair',
          included: CUT_INCLUDED,
          services: [
            service('child_cut', 'Coupe enfant', "Child's cut", 25, 2500, { popular: true }),
            service('child_cut_and_plaits', 'Coupe et tresses', 'Cut and plaits', 40, 3200),
            service('child_fringe', 'Coupe de la frange', 'Fringe trim', 10, 1000),
          ],
        },
      ],
    },
  ],
};
