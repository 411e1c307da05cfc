import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { DEFAULT_CLEANING_BASKET_PRICES } from '@tolvik/common/pricing/defaultPrices';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { expandAll, readTexts } from '@/testing/readTexts';
import { withProviders } from '@/testing/withProviders';
import { CleaningBasket, type CleaningBasketProps } from './CleaningBasket';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

const renderBasket = async (choices: Partial<CleaningBasketProps>) => {
  await render(
    <NavigationContainer>
      <CleaningBasket
        mode="creation"
        appointment={INITIAL_BASKET.appointment}
        promotion={INITIAL_BASKET.promotion}
        prices={DEFAULT_CLEANING_BASKET_PRICES}
        proChoices={[]}
        screenName="CleaningFrequency"
        hasMembership={false}
        shouldShowMembershipCard={false}
        shouldUpdateAllOccurrences={false}
        weeklyRecurrences={{ weekly: 1, biweekly: 0.5 }}
        {...choices}
      />
    </NavigationContainer>,
    withProviders(),
  );
  const titles = readTexts();
  await expandAll();
  return { titles, texts: readTexts() };
};

it.each([
  ['creation', false, 0.5, 'Once a fortnight', 'Date of your first appointment'],
  ['creation', false, 3, '\u202a3\u202c times per week', 'Date of your first appointment'],
  ['modification', true, 1, 'Once per week', 'Date of your first appointment'],
  ['modification', false, 1, 'Once', 'Date of the session'],
] as const)(
  'shows the frequency and the date title in the mode "%s" (change all sessions: %s)',
  async (mode, shouldUpdateAllOccurrences, weeklyRecurrence, frequency, appointment) => {
    const basket = {
      mode,
      shouldUpdateAllOccurrences,
      weeklyRecurrence,
      cleaningPrestation: regularCleaning,
    };
    const { texts } = await renderBasket(basket);
    expect(texts).toEqual(expect.arrayContaining([frequency, appointment]));
  },
);

it('hides an address without a street, and the pros before the recap', async () => {
  const { titles, texts } = await renderBasket({ address: { zip_code: '75003' } });
  expect(titles).toEqual(['Cleaning', 'Date of the session']);
  expect(texts).toContain('Choose your services');
});

it('shows on the recap that several pros are available', async () => {
  const { titles } = await renderBasket({ screenName: 'Recap', address: { address: '12 rue de Bretagne' } });
  expect(titles).toEqual([
    '12 rue de Bretagne',
    'Cleaning',
    'Date of the session',
    'Several pros found in your area',
  ]);
});
