import { text } from '../../http/text.ts';
import { question, service, type UniverseOffer } from './offer.ts';

const NAILS_INCLUDED = text(
  'Limage, soin des cuticules et pose. Le matériel est stérilisé entre deux rendez-vous.',
  'Filing, cuticle care and application. Tools are sterilised between appointments.',
);
const WAX_INCLUDED = text(
  'Cire tiède ou jetable selon la zone, et soin apaisant après l’épilation.',
  'Warm or disposable wax depending on the area, and a soothing treatment afterwards.',
);
const EYES_INCLUDED = text(
  'Nettoyage du regard, pose et conseils d’entretien.',
  'Cleansing of the eye area, application and aftercare advice.',
);
const MAKEUP_INCLUDED = text(
  'Préparation de la peau et maquillage avec des produits professionnels.',
  'Skin preparation and make-up with professional products.',
);

export const beauty: UniverseOffer = {
  reference: 'beauty',
  hours: [7, 22],
  noticeHours: 2,
  minimumPrice: 3500,
  questions: [
    question(
      text('Où s’installer ?', 'Where should we settle?'),
      text(
        'Une chaise et une table suffisent pour les mains. Pour une épilation, un lit ou un canapé convient.',
        'A chair and a table are enough for hands. For waxing, a bed or a sofa will do.',
      ),
    ),
    question(
      text('Comment retirer mon vernis semi-permanent ?', 'How do I have my gel polish removed?'),
      text(
        'Ajoutez une dépose à votre réservation : votre pro s’en charge avant la nouvelle pose.',
        'Add a removal to your booking: your pro does it before the new application.',
      ),
    ),
  ],
  categories: [
    {
      reference: 'bodycare',
      title: text('Manucure et beauté des pieds', 'Manicure and pedicure'),
      funnelTitle: text('Femme : mains et pieds', 'Woman: hands and feet'),
      subcategories: [
        {
          reference: 'hands',
          title: text('Mains', 'Hands'),
          picture: 'hands',
          included: NAILS_INCLUDED,
          services: [
            service('manicure', 'Manucure', 'Manicure', 30, 2900, { popular: true }),
            service('nail_polish', 'Pose de vernis', 'Nail polish', 15, 1200),
            service('hands_gel_nail_polish', 'Vernis semi-permanent', 'Gel polish', 40, 3500, {
              popular: true,
              spotlight: 4,
            }),
            service('french_supplement_hands', 'French', 'French tips', 10, 700, { bonus: true }),
            service('baby_boomer_hands', 'Baby boomer', 'Baby boomer', 15, 900, { bonus: true }),
            service('hands_gel_removal', 'Dépose de semi-permanent', 'Gel polish removal', 20, 1200),
          ],
        },
        {
          reference: 'feet',
          title: text('Pieds', 'Feet'),
          picture: 'feet',
          included: NAILS_INCLUDED,
          services: [
            service('pedicure', 'Beauté des pieds', 'Pedicure', 40, 3500),
            service('pedicure_full', 'Beauté des pieds complète', 'Full pedicure', 60, 4900, {
              subtitle: text('Avec gommage et massage', 'With scrub and massage'),
            }),
            service('feet_nail_polish', 'Pose de vernis', 'Nail polish', 15, 1200),
            service('feet_permanent_nail_polish', 'Vernis semi-permanent', 'Gel polish', 40, 3500),
            service('french_supplement_feet', 'French', 'French tips', 10, 700, { bonus: true }),
            service('baby_boomer_feet', 'Baby boomer', 'Baby boomer', 15, 900, { bonus: true }),
          ],
        },
        {
          reference: 'artificial_nails',
          title: text('Ongles en gel', 'Gel nails'),
          picture: 'artificial_nails',
          included: NAILS_INCLUDED,
          services: [
            service('gel_nails', 'Pose de gel', 'Gel overlay', 90, 6500),
            service('gel_nails_extensions', 'Pose avec rallongement', 'Gel extensions', 120, 7900),
            service('gel_nails_infill', 'Remplissage', 'Infill', 75, 4900),
          ],
        },
      ],
    },
    {
      reference: 'hair_removal',
      title: text('Épilation femme', "Women's waxing"),
      funnelTitle: text('Femme : épilation', 'Woman: waxing'),
      subcategories: [
        {
          reference: 'hair_removal_packages',
          title: text('Forfaits', 'Packages'),
          picture: 'hair_removal',
          included: WAX_INCLUDED,
          services: [
            service(
              'hair_removal_package_summer',
              'Jambes, maillot, aisselles',
              'Legs, bikini, underarms',
              60,
              5500,
              {
                popular: true,
              },
            ),
            service(
              'hair_removal_package_half',
              'Demi-jambes et aisselles',
              'Half legs and underarms',
              40,
              3600,
            ),
          ],
        },
        {
          reference: 'legs',
          title: text('Jambes', 'Legs'),
          picture: 'legs',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_legs_full', 'Jambes entières', 'Full legs', 40, 3200),
            service('hair_removal_legs_half', 'Demi-jambes', 'Half legs', 25, 2300),
            service('hair_removal_thighs', 'Cuisses', 'Thighs', 25, 2300),
          ],
        },
        {
          reference: 'body',
          title: text('Corps', 'Body'),
          picture: 'body',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_underarms', 'Aisselles', 'Underarms', 15, 1400),
            service('hair_removal_arms', 'Bras', 'Arms', 20, 1900),
            service('hair_removal_bikini_line', 'Maillot classique', 'Bikini line', 20, 1700),
            service('hair_removal_bikini_line_full', 'Maillot intégral', 'Hollywood', 35, 3200),
            service('hair_removal_intergluteal_cleft', 'Sillon interfessier', 'Intergluteal cleft', 10, 900),
          ],
        },
        {
          reference: 'face',
          title: text('Visage', 'Face'),
          picture: 'face',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_eyebrows', 'Sourcils', 'Eyebrows', 15, 1300),
            service('hair_removal_upper_lip', 'Lèvre supérieure', 'Upper lip', 10, 900),
            service('hair_removal_chin', 'Menton', 'Chin', 10, 900),
          ],
        },
      ],
    },
    {
      reference: 'hair_removal_man',
      title: text('Épilation homme', "Men's waxing"),
      funnelTitle: text('Homme : épilation', 'Man: waxing'),
      subcategories: [
        {
          reference: 'body_man',
          title: text('Corps', 'Body'),
          picture: 'body',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_man_back', 'Dos', 'Back', 30, 2900, { popular: true }),
            service('hair_removal_man_torso', 'Torse', 'Chest', 30, 2900),
            service('hair_removal_man_shoulders', 'Épaules', 'Shoulders', 15, 1500),
          ],
        },
        {
          reference: 'arms_and_legs_man',
          title: text('Bras et jambes', 'Arms and legs'),
          picture: 'legs',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_man_legs', 'Jambes entières', 'Full legs', 45, 3900),
            service('hair_removal_man_arms', 'Bras', 'Arms', 25, 2300),
          ],
        },
        {
          reference: 'face_man',
          title: text('Visage', 'Face'),
          picture: 'face',
          included: WAX_INCLUDED,
          services: [
            service('hair_removal_man_eyebrows', 'Sourcils', 'Eyebrows', 15, 1300),
            service('hair_removal_man_nose_ears', 'Nez et oreilles', 'Nose and ears', 10, 1100),
          ],
        },
      ],
    },
    {
      reference: 'eyelashes_and_eyebrows',
      title: text('Cils et sourcils', 'Lash and brow'),
      funnelTitle: text('Femme : cils et sourcils', 'Woman: lashes and brows'),
      subcategories: [
        {
          reference: 'eyelash_extensions',
          title: text('Extensions de cils', 'Lash extensions'),
          picture: 'eyes',
          included: EYES_INCLUDED,
          services: [
            service('eyelash_extensions_classic', 'Pose cil à cil', 'Classic set', 90, 7500, {
              popular: true,
            }),
            service('eyelash_extensions_volume', 'Pose volume russe', 'Russian volume set', 120, 9500),
          ],
        },
        {
          reference: 'lash_infills',
          title: text('Remplissage', 'Infills'),
          picture: 'eyes',
          included: EYES_INCLUDED,
          services: [
            service('lash_infill_2_weeks', 'Remplissage à 2 semaines', 'Two-week infill', 45, 3900),
            service('lash_infill_3_weeks', 'Remplissage à 3 semaines', 'Three-week infill', 60, 4900),
          ],
        },
        {
          reference: 'eye_beauty',
          title: text('Beauté du regard', 'Eye beauty'),
          picture: 'eyes',
          included: EYES_INCLUDED,
          services: [
            service('eyelash_lift', 'Rehaussement de cils', 'Lash lift', 60, 5500),
            service('eyelash_tint', 'Teinture de cils', 'Lash tint', 20, 1900),
            service('eyebrow_tint', 'Teinture de sourcils', 'Brow tint', 15, 1500),
          ],
        },
      ],
    },
    {
      reference: 'makeup',
      title: text('Maquillage', 'Make-up'),
      funnelTitle: text('Femme : maquillage', 'Woman: make-up'),
      subcategories: [
        {
          reference: 'makeup',
          title: text('Maquillage', 'Make-up'),
          picture: 'makeup',
          included: MAKEUP_INCLUDED,
          services: [
            service('makeup_day', 'Maquillage jour', 'Day make-up', 40, 4500),
            service('makeup_evening', 'Maquillage soirée', 'Evening make-up', 50, 5500, { popular: true }),
            service('makeup_bride', 'Maquillage mariée', 'Bridal make-up', 75, 9900),
          ],
        },
        {
          reference: 'makeup_lesson',
          title: text('Cours', 'Lessons'),
          picture: 'makeup',
          included: MAKEUP_INCLUDED,
          services: [service('makeup_lesson', 'Cours particulier', 'Private lesson', 90, 8900)],
        },
      ],
    },
  ],
};
