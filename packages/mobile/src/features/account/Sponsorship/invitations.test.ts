/*
 * Checks that shared texts carry the sponsor's code and the amount and website of the current
 * country. Each case sets the country after the texts are configured, so a value fixed at
 * configuration time would fail.
 */
import { type Country, setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { sharedTextValues } from '@/core/config/sharedTextValues';
import { getInvitation, getRecommendation } from './invitations';

const sponsor = { sponsorship: { code: 'CAMILLE5' } };
const pro = {
  reference: 'pro_yasmine',
  first_name: 'Yasmine',
  gender: 'woman',
  average_rating: null,
  user_orders_count: 3,
  profile_url: 'https://host/pros/yasmine',
  universes: ['cleaning', 'childcare'],
} as const;

// The country is global state, so it is put back for whatever runs next.
afterEach(() => setCurrentCountry('FR'));

it.each<[Country, string, string]>([
  ['FR', '5 €', 'www.tolvik.example'],
  ['GB', '5 £GB', 'www.tolvik.co.example'],
])('offers friends in %s a discount of %s on %s', (country, amount, website) => {
  setI18nConfig({ translations: mobile, locale: 'fr', sharedValues: sharedTextValues });
  // Signing in can change the country after the launch.
  setCurrentCountry(country);
  // French formatting can put non-breaking spaces in amounts; `\s` matches them too, so plain
  // spaces can be expected.
  const read = (text: string) => text.replace(/\s/g, ' ');

  const invitation = read(getInvitation(sponsor));
  expect(invitation).toContain(`avec mon code CAMILLE5 : ${amount} offerts`);
  expect(invitation).toContain(` ${website}`);
  // `as const` makes `universes` read-only, hence the copy into a mutable array.
  const recommendation = read(getRecommendation(sponsor, { ...pro, universes: [...pro.universes] }));
  expect(recommendation).toContain('Yasmine, aide ménagère, nounou Tolvik');
  expect(recommendation).toContain('https://host/pros/yasmine');
  expect(recommendation).toContain(`${amount} offerts sur votre 1ère prestation avec le code CAMILLE5`);
});
