/*
 * Checks for whom the invitation to the tax credit appears, and that its button opens the
 * explanation.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import { withProviders } from '@/testing/withProviders';
import { TaxCreditInvitation } from './TaxCreditInvitation';

// Without feature flags from the marketplace, the defaults of the country apply.
beforeEach(() => queryClient.setQueryData(FEATURES_QUERY_KEY, {}));
beforeAll(() => setI18nConfig({ translations: mobile, locale: 'en' }));
// The country is set globally, so it has to be put back for the next test.
afterEach(() => setCurrentCountry('FR'));

const open = (universe: 'childcare' | 'cleaning') =>
  render(<TaxCreditInvitation universe={universe} />, withProviders());

it('explains the tax credit to parents', async () => {
  await open('childcare');
  await fireEvent.press(screen.getByRole('button', { name: 'Learn more' }));
  expect(screen.getByText(/URSSAF/)).toBeVisible();
});

// Each row breaks one condition: childcare is the right service but in the wrong country, and
// cleaning is the wrong service in the right country.
it.each([
  ['childcare', 'GB'],
  ['cleaning', 'FR'],
] as const)('shows nothing for %s in %s', async (universe, country) => {
  setCurrentCountry(country);
  await open(universe);
  expect(screen.queryByText(/Learn more/)).toBeNull();
});
