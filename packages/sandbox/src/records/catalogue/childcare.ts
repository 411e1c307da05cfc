import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import type { AllowanceTable, IncomeLevel, MaritalStatus } from '@tolvik/common/childcare/types';
import { sandboxUrl, type Text, text } from '../../http/text.ts';
import { question, service, type UniverseOffer } from './offer.ts';

const activity = (kind: string, title: Text) => ({
  kind,
  title,
  ...(kind !== 'other' && { image_url: { triple: sandboxUrl(`/pictures/activities/${kind}.png`) } }),
});

/** The monthly allowance for a child under three, by income bracket. From three to six it is half. */
const MONTHLY_ALLOWANCE = { low: 51000, middle: 32000, high: 19000 };

/** The highest annual incomes of the lower two brackets, for a couple with one child. */
const INCOME_BOUNDS = { low: 2300000, middle: 5100000 };

/** The income limits rise with each further child, and are 40 % higher for single parents. */
const incomeLevels = (status: MaritalStatus, children: number): Record<string, IncomeLevel> => {
  const factor = (1 + (children - 1) * 0.15) * (status === 'single' ? 1.4 : 1);
  const bound = (cents: number) => Math.round((cents * factor) / 10000) * 10000;
  const low = bound(INCOME_BOUNDS.low);
  const middle = bound(INCOME_BOUNDS.middle);
  const allowance = (amount: number): IncomeLevel['monthly_allowance'] => [
    { youngest_child_age: 'less_than_3', amount },
    { youngest_child_age: 'between_3_and_6', amount: amount / 2 },
  ];
  return {
    low: { max_annual_income: low, monthly_allowance: allowance(MONTHLY_ALLOWANCE.low) },
    middle: {
      min_annual_income: low,
      max_annual_income: middle,
      monthly_allowance: allowance(MONTHLY_ALLOWANCE.middle),
    },
    high: { min_annual_income: middle, monthly_allowance: allowance(MONTHLY_ALLOWANCE.high) },
  };
};

const allowances = (status: MaritalStatus) => ({
  total_children: Object.fromEntries(
    [1, 2, 3, 4].map((children) => [children, { annual_income_level: incomeLevels(status, children) }]),
  ),
});

const ALLOWANCE: AllowanceTable = { single: allowances('single'), couple: allowances('couple') };

type Household = Partial<
  Pick<PotentialRequest, 'marital_status' | 'income_level' | 'children_count' | 'youngest_child_age'>
>;

/** The monthly allowance, if the household has stated its income. */
export const findAllowance = (household: Household) => {
  const { marital_status, income_level, children_count, youngest_child_age } = household;
  if (!marital_status || !income_level || !children_count) return undefined;
  return ALLOWANCE[marital_status]?.total_children[children_count]?.annual_income_level[
    income_level
  ]?.monthly_allowance.find((allowance) => allowance.youngest_child_age === youngest_child_age)?.amount;
};

const INCLUDED = text(
  'Une nounou expérimentée, dont nous avons vérifié les références.',
  'An experienced nanny whose references we have checked.',
);

export const childcare: UniverseOffer = {
  reference: 'childcare',
  hours: [7, 23],
  noticeHours: 4,
  questions: [
    question(
      text('Comment choisissez-vous les nounous ?', 'How do you choose the nannies?'),
      text(
        'Entretien, expérience d’au moins deux ans et vérification du casier judiciaire.',
        'An interview, at least two years of experience and a criminal record check.',
      ),
    ),
    question(
      text('La garde ouvre-t-elle droit au crédit d’impôt ?', 'Does childcare give a tax credit?'),
      text('Oui, la moitié des sommes versées vous revient.', 'Yes, you get half of what you pay back.'),
    ),
  ],
  extraFields: {
    childcare_activities: [
      activity('homework', text('Aide aux devoirs', 'Homework')),
      activity('games', text('Jeux', 'Games')),
      activity('park', text('Sortie au parc', 'Trip to the park')),
      activity('crafts', text('Activités manuelles', 'Arts and crafts')),
      activity('meal', text('Repas', 'Meal')),
      activity('bath', text('Bain', 'Bath')),
      activity('reading', text('Lecture', 'Reading')),
      activity('bedtime', text('Coucher', 'Bedtime')),
      activity('other', text('Autre', 'Other')),
    ],
    childcare_caf_allowance: ALLOWANCE,
    childcare_caf_allowance_min_hours_by_month: 16,
  },
  categories: [
    {
      reference: 'babysitting',
      title: text('Garde d’enfants', 'Childcare'),
      subcategories: [
        {
          reference: 'recurring_childcare',
          title: text('Garde régulière', 'Regular childcare'),
          picture: 'recurring_childcare',
          included: INCLUDED,
          services: [
            service('recurring_childcare', 'Garde régulière', 'Regular childcare', 60, 2390, {
              memberPrice: 2390,
              pro_prices: 1250,
              spotlight: 5,
            }),
          ],
        },
        {
          reference: 'spot_childcare',
          title: text('Garde ponctuelle', 'Occasional childcare'),
          picture: 'babysitting',
          included: INCLUDED,
          services: [
            service('babysitting_day', 'Garde en journée', 'Daytime childcare', 60, 1990, {
              memberPrice: 1890,
            }),
            service('babysitting_night', 'Garde en soirée', 'Evening childcare', 60, 1790, {
              memberPrice: 1690,
            }),
          ],
        },
      ],
    },
  ],
};
