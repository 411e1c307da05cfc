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

const code = (calculation_type: Promotion['calculation_type'], amount: number) => ({
  calculation_type,
  amount,
});

type Reductions = { promotion?: ReturnType<typeof code>; giftCard?: { value: number } };

const readLines = (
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

const readCleaning = (reductions: Reductions, duration?: number, hasMembership?: boolean) =>
  readLines(
    computeNewCleaningPrices({
      cleaningPrestation: regularCleaning,
      universe: createUniverse('cleaning', {}),
      duration,
      ...reductions,
    }),
    { duration, hasMembership, ...reductions },
  );

it.each([
  ['nothing', {}, ['€14.50/h', '€29.00/h before tax credit'], ['€14.50/h', '€29.00/h before tax credit']],
  [
    'a gift card',
    { giftCard: { value: 1000 } },
    ['€0.00', '50% tax credit'],
    ['€24.00', '€48.00 before tax credit'],
  ],
  [
    'a code',
    { promotion: code('fixed', 1000) },
    ['€0.00', '50% tax credit'],
    ['€24.00', '€48.00 before tax credit'],
  ],
  [
    'a code for each hour',
    { promotion: code('per_hour', 300) },
    ['€13.00/h', '€26.00/h before tax credit'],
    ['€26.00', '€52.00 before tax credit'],
  ],
])(
  'tells the price of a cleaning with %s, before and after its length is chosen',
  (_, reductions, before, after) => {
    expect(readCleaning(reductions)).toEqual(before);
    expect(readCleaning(reductions, 120)).toEqual(after);
  },
);

it('tells members their own prices', () => {
  expect(readCleaning({}, 120, true)).toEqual(['€13.00/h', '€26.00/h before tax credit']);
  const wellness = { ...DEFAULT_WELLNESS_BASKET_PRICES, totalPrice: 8000 };
  const prices = { ...wellness, membership: { ...wellness.membership, totalPrice: 6000 } };
  expect(readLines(prices, { hasMembership: true })).toEqual(['€60.00', undefined]);
  expect(readLines(prices, {})).toEqual(['€80.00', undefined]);
});

it('tells the price of an hour of childcare', () => {
  const prices = {
    ...DEFAULT_CHILDCARE_BASKET_PRICES,
    totalHourlyPrice: 2000,
    totalHourlyPriceAfterTax: 1000,
  };
  expect(readLines(prices, { duration: 180 })).toEqual(['€10.00/h', '€20.00/h before tax credit']);
  expect(readLines(DEFAULT_CHILDCARE_BASKET_PRICES, {})).toEqual(['€0.00/h', undefined]);
});

it('knows no tax credit in the United Kingdom', () => {
  setCurrentCountry('GB');
  expect(readCleaning({}, 120)[1]).toBeUndefined();
});

it('tells a reduction of each hour by the hour until their number is known', () => {
  const promotion = code('per_hour', 300);
  expect(shouldFormatPromotionPerHour({ promotion })).toBe(true);
  expect(shouldFormatPromotionPerHour({ promotion, duration: 120 })).toBe(false);
  expect(shouldFormatPromotionPerHour({})).toBe(false);
});
