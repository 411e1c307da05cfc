import { type Country, setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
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

afterEach(() => setCurrentCountry('FR'));

it.each<[Country, string]>([
  ['FR', '5 €'],
  ['GB', '5 £GB'],
])('offers friends in %s a discount of %s', (country, amount) => {
  setCurrentCountry(country);
  setI18nConfig({ translations: mobile, locale: 'fr', sharedValues: { website: 'tolvik.example' } });
  const read = (text: string) => text.replace(/\s/g, ' ');

  expect(read(getInvitation(sponsor))).toContain(`avec mon code CAMILLE5 : ${amount} offerts`);
  const recommendation = read(getRecommendation(sponsor, { ...pro, universes: [...pro.universes] }));
  expect(recommendation).toContain('Yasmine, aide ménagère, nounou Tolvik');
  expect(recommendation).toContain('https://host/pros/yasmine');
  expect(recommendation).toContain(`${amount} offerts sur votre 1ère prestation avec le code CAMILLE5`);
});
