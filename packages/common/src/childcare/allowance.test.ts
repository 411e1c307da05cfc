import type { Universe } from '../catalogue/types';
import { localDateTime } from '../dates/localDateTime';
import { createUniverse } from '../pricing/universe.fixture';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { allowanceReferenceYear, computeAllowanceAmount, eligibleForAllowance } from './allowance';
import { getChildcareAllowanceAmount } from './allowanceAmount';
import { allowanceIncomeLevelTitle, getChildcareAllowanceLevels } from './allowanceLevels';
import type { ChildcareSchedule, YoungestChildAge } from './types';

/** The allowance is halved for a child of three years or more. */
const createAllowances = (amount: number) => [
  { youngest_child_age: 'less_than_3' as const, amount },
  { youngest_child_age: 'between_3_and_6' as const, amount: amount / 2 },
];

const rules: Partial<Universe> = {
  childcare_caf_allowance_min_hours_by_month: 16,
  childcare_caf_allowance: {
    single: {
      total_children: {
        4: {
          annual_income_level: {
            low: { max_annual_income: 2500000, monthly_allowance: createAllowances(40000) },
            high: { monthly_allowance: createAllowances(20000) },
          },
        },
      },
    },
  },
};
const childcare = createUniverse('childcare', {}, rules);

const schedules = (...ranges: [starts_at: string, ends_at: string][]): ChildcareSchedule[] =>
  ranges.map(([starts_at, ends_at]) => ({ weekday: 'sunday', starts_at, ends_at }));

it.each<[boolean, string, YoungestChildAge]>([
  [true, '12:00', 'between_3_and_6'],
  [false, '11:59', 'between_3_and_6'],
  [false, '12:00', 'more_than_6'],
])('pays an allowance: %s, for care from 08:00 to %s and a child of the age %s', (expected, end, age) => {
  expect(eligibleForAllowance(childcare, schedules(['08:00', end]), age)).toBe(expected);
});

it('pays at most 85 % of the monthly total', () => {
  expect(computeAllowanceAmount(20000, 21000)).toBe(17850);
  expect(computeAllowanceAmount(10000, 21000)).toBe(10000);
  expect(computeAllowanceAmount(null, 21000)).toBe(0);
});

it('uses the income brackets of four children for larger families', () => {
  const levelsFor = (childrenCount: number, youngestChildAge?: YoungestChildAge) =>
    getChildcareAllowanceLevels({
      universe: childcare,
      maritalStatus: 'single',
      childrenCount,
      youngestChildAge,
    });
  expect(levelsFor(6, 'between_3_and_6')?.map(({ type, amount }) => [type, amount])).toEqual([
    ['low', 20000],
    ['high', 10000],
  ]);
  expect(levelsFor(6)?.[0]?.amount).toBeNull();
  expect(levelsFor(0)).toBeUndefined();
  expect(levelsFor(2)).toBeUndefined();
});

it.each([
  ['recurring_childcare', 'low', 20000],
  ['recurring_childcare', 'high', 10000],
  ['recurring_childcare', undefined, 0],
  ['babysitting_day', 'low', 0],
] as const)('gives the monthly allowance for %s with a %s income: %d', (care, incomeLevel, amount) => {
  const amountGiven = getChildcareAllowanceAmount({
    universe: childcare,
    basketContent: [{ reference: 'babysitting', prestations: [care] }],
    childcareAllowanceParams: { maritalStatus: 'single', incomeLevel },
    childrenParams: { childrenCount: 4, youngestChildAge: 'between_3_and_6' },
  });
  expect(amountGiven).toBe(amount);
});

it.each([
  [0, 2500000, 'Less than €25,000'],
  [2500000, 5600000, 'From €25,000 to €56,000'],
  [5600000, undefined, 'More than €56,000'],
  [undefined, undefined, 'Other income '],
])('titles the income bracket from %s to %s', (minimumIncome, maximumIncome, title) => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  expect(allowanceIncomeLevelTitle({ type: 'any', minimumIncome, maximumIncome, amount: null })).toBe(title);
});

it.each([
  ['2021-12-31', 2019],
  ['2024-01-01', 2023],
])('on %s, the allowance depends on the income of %s', (date, year) => {
  expect(allowanceReferenceYear(localDateTime(date))).toBe(year);
});
