import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import type { MainStackRouteName } from '@/navigation/params';
import { getMainStackOptions } from './mainStackOptions';

type Navigation = Parameters<typeof getMainStackOptions>[0]['navigation'];

const describeHeader = (name: MainStackRouteName) => {
  const { headerShown, headerRight, headerTitle, title } = getMainStackOptions({
    navigation: {} as Navigation,
    route: { name, key: name },
  });
  if (headerShown === false) return 'nothing';
  if (headerRight) return 'the logo';
  return headerTitle ? 'the back button alone' : title;
};

it.each<[MainStackRouteName, string]>([
  ['LocationSelection', 'the logo'],
  ['Payment', 'the logo'],
  ['SignIn', 'the logo'],
  ['AdministrativeDocuments', 'My certificates'],
  ['Diagnostic', 'Diagnostic'],
  ['PaymentMethods', 'Payment methods '],
  ['Sponsorship', 'Sponsorship'],
  ['BookingShow', 'the back button alone'],
  ['CustomerProfile', 'the back button alone'],
  ['CelebrationOrder', 'nothing'],
  ['InstantTaxCreditWebview', 'nothing'],
  ['Loader', 'nothing'],
  ['MainTabs', 'nothing'],
])('the header of %s shows %s', (name, header) => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  expect(describeHeader(name)).toBe(header);
});
