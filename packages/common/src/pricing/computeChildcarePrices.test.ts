import { BABYSITTING_DAY, CATEGORIES, RECURRING_CHILDCARE } from '../catalogue/references';
import type { ChildcareSchedule } from '../childcare/types';
import { localDateTime } from '../dates/localDateTime';
import { type ChildcareBasket, computeChildcarePrices } from './computeChildcarePrices';
import { createUniverse } from './universe.fixture';

const universe = createUniverse(
  'childcare',
  {
    [CATEGORIES.BABYSITTING]: [{ reference: BABYSITTING_DAY, prices: 1200 }],
  },
  { childcare_caf_allowance_min_hours_by_month: 16 },
);
universe.categories[0]?.subcategories.push({
  reference: RECURRING_CHILDCARE,
  title: 'Recurring childcare',
  prestations: [
    { reference: RECURRING_CHILDCARE, title: 'Recurring childcare', prices: 1000, pro_prices: [[1, 850]] },
  ],
});

type Case = Partial<ChildcareBasket>;
const price = (prestation: string, basket: Case) =>
  computeChildcarePrices({
    universe,
    zone: 1,
    basketContent: [{ reference: CATEGORIES.BABYSITTING, prestations: [prestation] }],
    ...basket,
  });

const twoEvenings = (ends_at: string): ChildcareSchedule[] => [
  { weekday: 'monday', starts_at: '16:00', ends_at },
  { weekday: 'thursday', starts_at: '16:00', ends_at },
];
const SIX_HOURS = twoEvenings('19:00');

it.each<[string, Case, object]>([
  [
    'with the family allowance, then the tax credit subtracted',
    { schedules: SIX_HOURS, allowanceAmount: 10000 },
    {
      weeklyTotalPrice: 6000,
      totalPrice: 21000,
      allowanceAmount: 10000,
      totalPriceAfterAllowance: 11000,
      totalPriceTaxCredit: 5500,
      monthlyEstimation: 5500,
      totalHourlyPriceAfterTax: 262, // 55.00 for 21 hours
      proPrice: 850,
    },
  ],
  [
    'with amounts that are rounded each on its own',
    { schedules: SIX_HOURS, allowanceAmount: 10001 },
    { totalPriceAfterAllowance: 10999, totalPriceTaxCredit: 5500, monthlyEstimation: 5500 },
  ],
  [
    'with more weeks if care continues during the holidays',
    { schedules: SIX_HOURS, allowanceAmount: 10000, includeHolidays: true },
    { totalPrice: 27000, monthlyEstimation: 8500, totalHourlyPriceAfterTax: 315 },
  ],
  [
    'with an allowance of at most 85 %',
    { schedules: SIX_HOURS, allowanceAmount: 20000 },
    { allowanceAmount: 17850, monthlyEstimation: 1575 },
  ],
  [
    'without an allowance for too few hours',
    { schedules: twoEvenings('17:59'), allowanceAmount: 10000 },
    { allowanceAmount: 0 },
  ],
  [
    'without an allowance for older children',
    { schedules: SIX_HOURS, allowanceAmount: 10000, youngestChildAge: 'more_than_6' },
    { allowanceAmount: 0, monthlyEstimation: 10500 },
  ],
  [
    'without promotion, gift card or surcharge',
    {
      schedules: SIX_HOURS,
      primaryAppointment: localDateTime('2026-07-05T10:00:00'),
      promotion: { amount: 1000, calculation_type: 'fixed' },
      giftCard: { code: 'GIFT', value: 1000 },
    },
    { totalPrice: 21000, promoValue: 0, giftValue: 0, appointmentSurcharge: 0 },
  ],
  ['without hours', {}, { totalPrice: 0, monthlyEstimation: 0, totalHourlyPriceAfterTax: 0 }],
])('prices a month of care %s', (_, basket, expected) => {
  expect(price(RECURRING_CHILDCARE, { youngestChildAge: 'between_3_and_6', ...basket })).toMatchObject(
    expected,
  );
});

it.each<[string, Case, object]>([
  [
    'on a Sunday',
    { primaryAppointment: localDateTime('2026-07-05T10:00:00') },
    {
      hourlyPriceSurcharge: 500,
      appointmentSurcharge: 1250,
      appointmentSurchargeReason: 'sunday',
      totalHourlyPrice: 1700,
      totalHourlyPriceAfterTax: 850,
      totalPrice: 4250,
    },
  ],
  [
    'late on a Saturday, without a surcharge',
    { primaryAppointment: localDateTime('2026-07-04T21:00:00') },
    { appointmentSurcharge: 0, totalHourlyPrice: 1200, totalPrice: 3000 },
  ],
  [
    'with an hourly promotion, but without the gift card and the tip',
    {
      promotion: { amount: 100, calculation_type: 'per_hour' },
      giftCard: { code: 'GIFT', value: 1000 },
      tipAmount: 300,
    },
    { promoValue: 250, giftValue: 0, totalPrice: 2750, tipAmount: 300 },
  ],
])('prices 2.5 hours of care %s', (_, basket, expected) => {
  expect(price(BABYSITTING_DAY, { duration: 150, ...basket })).toMatchObject(expected);
});
