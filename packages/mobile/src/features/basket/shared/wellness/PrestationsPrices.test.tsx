import { render, screen } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { expandAll, readTexts } from '@/testing/readTexts';
import { PrestationsPrices, type PrestationsPricesProps } from './PrestationsPrices';

const universe = createUniverse('massage', {
  woman: [
    { reference: 'back', prices: 4000, member_prices: 3000 },
    { reference: 'legs', prices: 2000, member_prices: 1500 },
    { reference: 'feet', prices: 1000 },
  ],
});
const forWoman = (...prestations: string[]) => ({ reference: 'woman', prestations });

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

type Booked = Partial<PrestationsPricesProps> & Partial<Parameters<typeof computeWellnessPrices>[0]>;

const renderPrices = async ({ basketContent = [forWoman('back')], ...booked }: Booked) => {
  const prices = computeWellnessPrices({ universe, zone: 1, basketContent, ...booked });
  await render(
    <PrestationsPrices
      universe={universe}
      hasMembership={false}
      basketContentDuration={60}
      basketContentWithPrices={prices.basketContentWithPrices}
      {...booked}
      prices={prices}
    />,
  );
  const closed = readTexts();
  await expandAll();
  return { closed, open: readTexts() };
};

it('lists the services of each person and the total price', async () => {
  const { closed, open } = await renderPrices({
    basketContent: [forWoman('back', 'legs'), forWoman('gone')],
    proGender: 'woman',
    primaryAppointment: localDateTime('2027-05-11T20:30:00'),
    tipAmount: 500,
  });
  expect(closed).toEqual(['3 services with a masseuse', '€70.00', '1h']);
  expect(open.slice(2)).toEqual([
    ...['woman 1', '• back', '€40.00', '• legs', '€20.00', 'woman 2', '• ?'],
    ...['Surcharge', 'After 8pm surcharge', '€10.00'],
    ...['Tip', '€5.00', 'Total', '€70.00', 'Service fee included'],
  ]);
});

it('shows each discount of a member on its own line', async () => {
  const promotion = { ...INITIAL_BASKET.promotion, amount: 500 };
  const { closed, open } = await renderPrices({ hasMembership: true, promotion, proGender: 'dont_care' });
  expect(closed).toEqual(['1 service', '€25.00', '1h']);
  expect(open.slice(5)).toEqual([
    ...['-25%', 'Club Tolvik', '-€10.00', 'Promo code', '-€5.00'],
    ...['Total', '€25.00', 'Service fee included'],
  ]);
});

it('shows members no discount on services without a member price', async () => {
  const { open } = await renderPrices({ hasMembership: true, basketContent: [forWoman('feet')] });
  expect(open.slice(3)).toEqual(['• feet', '€10.00', 'Total', '€10.00', 'Service fee included']);
});

it('shows a total of zero when a gift card covers the whole price', async () => {
  const { closed, open } = await renderPrices({ giftCard: { value: 5000 } });
  expect(closed).toContain('€0.00');
  expect(open.slice(-5)).toEqual(['Gift card', '-€50.00', 'Total', '€0.00', 'Service fee included']);
});

it('shows no price while the basket is empty', async () => {
  const { closed, open } = await renderPrices({ basketContent: [], basketContentDuration: 0 });
  expect(closed).toEqual(['Your services']);
  expect(open).toEqual(closed);
});

it('strikes out the services that the customer removes from a booking, and its previous price', async () => {
  const price = { standard: 2000, reduced: 2000 };
  await renderPrices({
    basketContentWithPrices: [
      { ...forWoman(), prestationsPrices: {}, price, prestationsPricesBeforeModification: { legs: price } },
      { ...forWoman('back'), prestationsPrices: { back: price }, price },
    ],
    previousTotalPrice: 6000,
  });
  const isStruckOut = (text: string) =>
    StyleSheet.flatten(screen.getByText(text).props.style).textDecorationLine === 'line-through';
  const struckOut = ['woman 1', '• legs', '€60.00'];
  expect(struckOut.every(isStruckOut)).toBe(true);
  for (const text of struckOut) expect(screen.getByLabelText(`${text}, crossed out`)).toBeVisible();
  expect(['woman 2', '• back', '€40.00'].some(isStruckOut)).toBe(false);
});
