import type { Answers } from '../http/answer.ts';
import { text } from '../http/text.ts';

const small = (reference: string, category: string, title: ReturnType<typeof text>) => ({
  reference,
  categories: [
    {
      reference: category,
      title,
      funnel_title: title,
      subcategories: [
        {
          reference: category,
          title,
          prestations: [
            { reference: `${category}_60`, title, duration: 60, prices: 6000, member_prices: 5000 },
          ],
        },
      ],
    },
  ],
  zones: [{ number: 1, area_codes: ['75'] }],
  holidays: [],
  business_hours: { start: { hour: 8, minute: 0 }, end: { hour: 22, minute: 0 } },
  minimum_price: 4000,
  membership_minimum_price: 3500,
  weekly_recurrences: { weekly: 1, biweekly: 0.5, every_4_weeks: 0.25, several: 2 },
  questions: [],
});

const BRITISH = [
  small('massage', 'massage', text('Massage', 'Massage')),
  small('beauty', 'bodycare', text('Beauté', 'Beauty')),
  small('haircut', 'woman', text('Coiffure', 'Hair')),
  small('cleaning', 'recurring', text('Ménage', 'Cleaning')),
];

const FRENCH = [
  ...BRITISH,
  small('childcare', 'babysitting', text("Garde d'enfants", 'Childcare')),
  small('sports_coaching', 'at_home_coaching_60min', text('Coaching sportif', 'Sports coaching')),
];

export const universes: Answers = {
  'GET /universes': ({ country }) => ({ data: country === 'GB' ? BRITISH : FRENCH }),
};
