import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { standIns } from '@/integrations/standIns';
import { getTermsUrl, TermsOfService } from './TermsOfService';

const routes = {
  terms_of_service: 'https://tolvik.test/terms',
  terms_of_service_wellness: 'https://tolvik.test/wellness',
  terms_of_service_care: 'https://tolvik.test/care',
  privacy_policy: 'https://tolvik.test/privacy',
};

beforeAll(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it.each<[UniverseReference, string]>([
  ['massage', routes.terms_of_service_wellness],
  ['cleaning', routes.terms_of_service_care],
  ['childcare', routes.terms_of_service],
])('finds the terms of %s', (universe, expected) => {
  expect(getTermsUrl(universe, routes)).toBe(expected);
  expect(getTermsUrl(universe, { terms_of_service: '/terms' })).toBe('/terms');
  expect(getTermsUrl(universe)).toBeUndefined();
});

it('opens the terms and the privacy policy at sign-up', async () => {
  await render(<TermsOfService context="signup" routes={routes} universe="cleaning" />);
  await fireEvent.press(screen.getByText('Terms of service'));
  await fireEvent.press(screen.getByText('Privacy policy'));
  expect(standIns.calls.map(({ args }) => args[0])).toEqual([
    routes.terms_of_service_care,
    routes.privacy_policy,
  ]);
});

it.each([
  ['FR', true],
  ['GB', false],
])('mentions the right to withdraw in %s: %s', async (country, expected) => {
  setCurrentCountry(country);
  await render(<TermsOfService context="payment" routes={routes} universe="massage" />);
  expect(screen.queryByText(/waive your right to withdraw/) !== null).toBe(expected);
});
