import { type Destination, toHome } from './destinations';
import { readLink } from './readLink';

const SITE = 'https://www.tolvik.example';

const infos = (bookingId: string, notification?: string) => ({
  screen: 'BookingShow',
  params: { screen: 'BookingInfos', bookingId, bookingType: 'potential', notification },
});
const messages = (bookingId: string) => ({
  screen: 'BookingShow',
  params: { screen: 'BookingMessages', bookingId, bookingType: 'order' },
});
const home = (universe: string) => ({ screen: 'MainTabs', params: { screen: 'Home', params: { universe } } });

it.each<[string, string, object]>([
  ['a booking', '/espace-client/rendez-vous/order_1?utm_source=mail#top', messages('order_1')],
  ['a booking, with a language in the path', '/fr/espace-client/rendez-vous/order%201/', messages('order 1')],
  ['a proposal', '/commandes/potential_1/propositions', infos('potential_1')],
  [
    'an exclusive request',
    '/commandes-exclusives/potential_1',
    infos('potential_1', 'proposal_exclusive_pro_no_response'),
  ],
  ['the sponsorship', '/espace-client/parrainage', { screen: 'Sponsorship' }],
  ['haircuts', '/coiffure-domicile/reservation', home('haircut')],
  ['beauty', '/estheticienne-domicile/reservation', home('beauty')],
  ['massages', '/massage-domicile/reservation/paris', home('massage')],
  ['cleaning', '/femme-menage-domicile/reservation', home('cleaning')],
  ['sports', '/coach-sportif/reservation', home('sports_coaching')],
  ['childcare', '/garde-enfant/reservation', home('childcare')],
])('opens %s', (_, path, destination) => {
  expect(readLink(SITE + path)).toEqual(destination);
});

it('accepts links to the British web site', () => {
  expect(readLink('https://www.tolvik.co.example/massage-domicile/reservation')).toEqual(home('massage'));
});

it.each([
  ['another site', 'https://evil.example/espace-client/rendez-vous/order_1'],
  [
    'another site with our address in its query',
    `https://evil.example/?${SITE}/espace-client/rendez-vous/order_1`,
  ],
  [
    'another site with our host as the user name',
    'https://www.tolvik.example@evil.example/commandes/potential_1/propositions',
  ],
  ['an id with encoded slashes', `${SITE}/espace-client/rendez-vous/..%2F..%2Fsession`],
  ['an id that is the parent folder', `${SITE}/commandes-exclusives/%2e%2e`],
  ['an id that can not be decoded', `${SITE}/espace-client/rendez-vous/%E0%A4%A`],
  ['no id', `${SITE}/espace-client/rendez-vous/`],
  ['an empty id in the middle of the path', `${SITE}/commandes//propositions`],
  ['an unknown universe', `${SITE}/constructor/reservation`],
  ['a segment that only ends like a known one', `${SITE}/mes-commandes/potential_1/propositions`],
  ['a relative address', 'espace-client/rendez-vous/order_1'],
])('opens the home tab for %s', (_, address) => {
  expect(readLink(address)).toEqual<Destination>(toHome());
});
