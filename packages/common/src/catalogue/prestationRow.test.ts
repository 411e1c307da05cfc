import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { getEnabledSubcategories } from './enabledPrestations';
import { getFormattedPrestationDuration, getPrestationPrices, isPopular } from './prestationRow';
import type { Prestation } from './types';

const massage = (...kinds: [minutes: number, disabled?: boolean][]): Prestation => ({
  reference: 'relaxing',
  title: 'Relaxing',
  prices: 0,
  disabled: true,
  kinds: kinds.map(([duration, disabled]) => ({
    reference: `relaxing_${duration}`,
    title: `${duration}`,
    duration,
    disabled,
    popular: duration === 90,
  })),
});

beforeAll(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it('shows a service if at least one of its kinds can be booked', () => {
  const prestations = [
    massage([30, true], [60]),
    massage([30, true]),
    { reference: 'a', title: 'A', prices: 1 },
  ];
  const [shown, ...others] = getEnabledSubcategories([
    { reference: 'all', title: 'All', prestations },
    { reference: 'old', title: 'Old', prestations, disabled: true },
  ]);
  expect(others).toEqual([]);
  expect(shown?.prestations.map(({ reference, kinds }) => [reference, kinds?.length])).toEqual([
    ['relaxing', 1],
    ['a', undefined],
  ]);
});

it.each([
  ['30 to 90mins', massage([60], [30], [90])],
  ['60min', massage([60])],
  ['1h05', { reference: 'cut', title: 'Cut', prices: 1, duration: 65 }],
  [null, { reference: 'cut', title: 'Cut', prices: 1, duration: 0 }],
])('formats the duration of a service: %s', (expected, prestation) => {
  expect(getFormattedPrestationDuration(prestation)).toBe(expected);
});

it('shows the price of the first kind, and the label "popular" if any kind has it', () => {
  const prices = { relaxing_60: { standard: 6000, reduced: 6000 }, relaxing: { standard: 1, reduced: 1 } };
  expect(getPrestationPrices(massage([60], [90]), prices)).toBe(prices.relaxing_60);
  expect(isPopular(massage([60], [90]))).toBe(true);
  expect(isPopular(massage([60]))).toBe(false);
});
