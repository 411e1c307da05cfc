import { fireEvent, render, screen } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { cleaningOption, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { computeNewCleaningPrices } from '@tolvik/common/pricing/computeNewCleaningPrices';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { expandAll, readTexts } from '@/testing/readTexts';
import { PrestationsPrices, type PrestationsPricesProps } from './PrestationsPrices';

const oneOff = { ...regularCleaning, title: 'One-off cleaning', is_recurrent: false };
const perHour = { ...INITIAL_BASKET.promotion, calculation_type: 'per_hour' as const, amount: 300 };

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

const renderPrices = (choices: Partial<PrestationsPricesProps>, giftCard?: { value: number }) => {
  const cleaningPrestation = choices.cleaningPrestation ?? oneOff;
  const prices = computeNewCleaningPrices({
    universe: createUniverse('cleaning', {}),
    cleaningPrestation,
    primaryAppointment: localDateTime('2027-05-11T10:00:00'),
    giftCard,
    ...choices,
  });
  return render(
    <PrestationsPrices
      cleaningPrestation={cleaningPrestation}
      hasMembership={false}
      isRecurrent={false}
      prices={prices}
      {...choices}
    />,
  );
};

const BULLET = '•';
const PER_HOUR = ['Cleaning', BULLET, 'One-off cleaning', '€29.00/h'];

it('shows the price of a session before and after the tax credit, collapsed and expanded', async () => {
  await renderPrices({
    cleaningPrestation: regularCleaning,
    cleaningPrestationOptions: [cleaningOption('ironing')],
    duration: 120,
    hasPets: true,
    isRecurrent: true,
    frequencyText: 'Once per week',
  });
  expect(readTexts()).toEqual(['Cleaning', '€31.00/session', 'or €62.00/session\u00a0before tax credit']);
  await expandAll();
  expect(readTexts()).toEqual([
    ...['Cleaning', BULLET, 'Regular cleaning', BULLET, 'Once per week', BULLET, 'For 2h', '€29.00/h'],
    ...[BULLET, 'ironing', '€2.00/h', BULLET, 'Presence of pets'],
    ...['Total', '€62.00/session', '50% tax credit', '- €31.00', 'After tax credit', '€31.00/session'],
    'Service fee included',
  ]);
});

it.each([
  ['a promo code per hour', { promotion: perHour }, ['Promo code', '-€3.00/h', 'Total', '€26.00/h']],
  [
    'a member discount',
    { hasMembership: true, membershipReduction: 300 },
    ['Reductions', 'Club Tolvik', '-€3.00/h', 'Total', '€26.00/h'],
  ],
])('shows the hourly price with %s until the duration is chosen', async (_, choices, lines) => {
  await renderPrices(choices);
  await expandAll();
  expect(readTexts()).toEqual([
    ...PER_HOUR,
    ...lines,
    ...['50% tax credit', '- €13.00/h', 'After tax credit', '€13.00/h', 'Service fee included'],
  ]);
});

it('shows no tax credit when a gift card covers the whole price', async () => {
  await renderPrices({ duration: 60 }, { value: 5000 });
  await expandAll();
  expect(readTexts().slice(-5)).toEqual(['Gift card', '-€50.00', 'Total', '€0.00', 'Service fee included']);
});

it('explains the tax credit', async () => {
  await renderPrices({ duration: 120 });
  await expandAll();
  await fireEvent.press(screen.getByText('50% tax credit'));
  expect(screen.getByText(/limit of €12,000, increased by €1,500 .* exceed €15,000/)).toBeVisible();
  await fireEvent.press(screen.getByText('Ok, got it!'));
  expect(screen.queryByText(/limit of/)).toBeNull();
});
