import { regularCleaning } from '../bookings/booking.fixture';
import { setCurrentCountry } from '../country';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { determineTaxLine, determineTotalLine, shouldFormatPromotionPerHour } from './basketLines';
import { computeNewCleaningPrices } from './computeNewCleaningPrices';
import { DEFAULT_CHILDCARE_BASKET_PRICES, DEFAULT_WELLNESS_BASKET_PRICES } from './defaultPrices';
import type { BasketPrices, Promotion } from './types';
import { createUniverse } from './universe.fixture';

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setCurrentCountry('FR');
});
afterAll(() => setCurrentCountry('FR'));

const createPromotion = (calculation_type: Promotion['calculation_type'], amount: number) => ({
  calculation_type,
  amount,
});

type Reductions = { promotion?: ReturnType<typeof createPromotion>; giftCard?: { value: number } };

const getLines = (
  prices: BasketPrices,
  { duration, hasMembership = false, promotion }: { duration?: number; hasMembership?: boolean } & Reductions,
) => {
  const basket = { prices, duration, hasMembership, promotion };
  const taxLine = determineTaxLine(basket);
  return [
    determineTotalLine(basket),
    taxLine && [taxLine.price, taxLine.text.trim()].filter(Boolean).join(' '),
  ];
};

const getCleaningLines = (reductions: Reductions, duration?: number, hasMembership?: boolean) =>
  getLines(
    computeNewCleaningPrices({
      cleaningPrestation: regularCleaning,
      universe: createUniverse('cleaning', {}),
      duration,
      ...reductions,
    }),
    { duration, hasMembership, ...reductions },
  );

it.each([
  [
    'without a reduction',
    {},
    ['€14.50/h', '€29.00/h before tax credit'],
    ['€14.50/h', '€29.00/h before tax credit'],
  ],
  [
    'with a gift card',
    { giftCard: { value: 1000 } },
    ['€0.00', '50% tax credit'],
    ['€24.00', '€48.00 before tax credit'],
  ],
  [
    'with a promotion',
    { promotion: createPromotion('fixed', 1000) },
    ['€0.00', '50% tax credit'],
    ['€24.00', '€48.00 before tax credit'],
  ],
  [
    'with an hourly promotion',
    { promotion: createPromotion('per_hour', 300) },
    ['€13.00/h', '€26.00/h before tax credit'],
    ['€26.00', '€52.00 before tax credit'],
  ],
])(
  'shows the price of a cleaning %s, before and after the duration is chosen',
  (_, reductions, before, after) => {
    expect(getCleaningLines(reductions)).toEqual(before);
    expect(getCleaningLines(reductions, 120)).toEqual(after);
  },
);

it('shows members the member price', () => {
  expect(getCleaningLines({}, 120, true)).toEqual(['€13.00/h', '€26.00/h before tax credit']);
  const wellness = { ...DEFAULT_WELLNESS_BASKET_PRICES, totalPrice: 8000 };
  const prices = { ...wellness, membership: { ...wellness.membership, totalPrice: 6000 } };
  expect(getLines(prices, { hasMembership: true })).toEqual(['€60.00', undefined]);
  expect(getLines(prices, {})).toEqual(['€80.00', undefined]);
});

it('shows the hourly price of childcare', () => {
  const prices = {
    ...DEFAULT_CHILDCARE_BASKET_PRICES,
    totalHourlyPrice: 2000,
    totalHourlyPriceAfterTax: 1000,
  };
  expect(getLines(prices, { duration: 180 })).toEqual(['€10.00/h', '€20.00/h before tax credit']);
  expect(getLines(DEFAULT_CHILDCARE_BASKET_PRICES, {})).toEqual(['€0.00/h', undefined]);
});

it('shows no tax credit in the United Kingdom', () => {
  setCurrentCountry('GB');
  expect(getCleaningLines({}, 120)[1]).toBeUndefined();
});

it('shows an hourly promotion per hour until the duration is chosen', () => {
  const promotion = createPromotion('per_hour', 300);
  expect(shouldFormatPromotionPerHour({ promotion })).toBe(true);
  expect(shouldFormatPromotionPerHour({ promotion, duration: 120 })).toBe(false);
  expect(shouldFormatPromotionPerHour({})).toBe(false);
});
