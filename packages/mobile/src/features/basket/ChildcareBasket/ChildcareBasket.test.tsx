import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { ChildcareSchedule } from '@tolvik/common/childcare/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { computeChildcarePrices } from '@tolvik/common/pricing/computeChildcarePrices';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { expandAll, readTexts } from '@/testing/readTexts';
import { withProviders } from '@/testing/withProviders';
import { ChildcareBasket } from './ChildcareBasket';
import type { ChildcareBasketProps } from './childcareBasketProps';

const universe = createUniverse('childcare', {
  babysitting: [
    { reference: 'recurring_childcare', prices: 2400 },
    { reference: 'babysitting_day', prices: 2000 },
  ],
});

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

const renderBasket = async (choices: Partial<ChildcareBasketProps>) => {
  const { appointment, promotion, activities, schedules } = INITIAL_BASKET;
  const chosen = { appointment, promotion, activities, schedules, ...choices };
  const prestations = chosen.prestation ? [chosen.prestation] : [];
  const prices = computeChildcarePrices({
    ...chosen,
    universe,
    zone: 1,
    basketContent: [{ reference: 'babysitting', prestations }],
    primaryAppointment: chosen.appointment.primary,
    allowanceAmount: 10000,
  });
  await render(
    <NavigationContainer>
      <ChildcareBasket mode="modifyAppointment" proChoices={[]} {...chosen} prices={prices} />
    </NavigationContainer>,
    withProviders(),
  );
  await expandAll();
  return readTexts();
};

const range = (weekday: ChildcareSchedule['weekday'], starts_at: string, ends_at: string) => ({
  weekday,
  starts_at,
  ends_at,
});
const appointmentOn = (date: string) => ({ primary: localDateTime(date), secondary: [] });

it('shows the monthly price of regular childcare, before and after child benefit and tax credit', async () => {
  const texts = await renderBasket({
    prestation: 'recurring_childcare',
    schedules: [range('sunday', '10:00', '12:00'), range('monday', '16:00', '18:00')],
    appointment: appointmentOn('2027-09-06'),
    childrenCount: 4,
    youngestChildAge: 'between_3_and_6',
  });
  expect(texts).toEqual([
    ...['Regular child care at home', '€24.00/h before tax credit', 'Estimated monthly budget', '€336.00'],
    ...['Estimation', 'CAF assistance', '- €100.00', 'after child benefit', '€236.00'],
    ...['Tax credit 50%', '- €118.00', 'Total', '€118.00/month', 'be it', '€8.43/h'],
    'Your nanny earns €0.00/h',
    ...[
      '4h per week',
      'From September 2027',
      '•',
      'Monday',
      '16:00 to 18:00',
      '•',
      'Sunday',
      '10:00 to 12:00',
    ],
    ...['4 or more children to take care of', 'The youngest is between 3 and 6 years old'],
    ...['Address', 'No additional info'],
  ]);
});

it('shows no monthly price before the hours of regular childcare are chosen', async () => {
  expect(await renderBasket({ prestation: 'recurring_childcare' })).toEqual([
    ...['Regular child care at home', '€24.00/h before tax credit'],
    ...['Address', 'No additional info'],
  ]);
});

it('shows the price of one appointment, with the hourly surcharge for a Sunday', async () => {
  const texts = await renderBasket({
    prestation: 'babysitting_day',
    appointment: appointmentOn('2027-05-23T14:00:00'),
    duration: 180,
    childrenCount: 1,
    activities: [{ kind: 'games', title: 'Games' }],
  });
  expect(texts.slice(2, -1)).toEqual([
    ...['Occasional daytime childcare 3h', '€20.00/h', 'for a child', 'Games'],
    ...['Surcharge', 'After hour surcharge', '€5.00/h', 'Total', '€25.00/h'],
    ...['After tax credit', '€12.50/h', '€75.00', 'for 3h', 'Service fee included'],
    'Tolvik childcare makes you eligible for CAF benefits.',
  ]);
  expect(texts.at(-1)).toBe('Sun 23 May from 14:00 to 17:00');
});

it('says that no appointment is set while the basket is empty', async () => {
  expect((await renderBasket({})).slice(2)).toEqual([
    'Availabilities',
    "You haven't set your availabilities",
  ]);
});
