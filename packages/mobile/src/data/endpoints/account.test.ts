import { setCurrentCountry } from '@tolvik/common/country';
import { setAuthorizationToken } from '@/core/http/client';
import { config } from '@/data/endpoints/config';
import { nps } from '@/data/endpoints/nps';
import { password, session } from '@/data/endpoints/session';
import { universes } from '@/data/endpoints/universes';
import { user } from '@/data/endpoints/user';
import { CAMILLE, type Marketplace, openMarketplace } from '@/testing/openMarketplace';

let marketplace: Marketplace;

beforeAll(async () => {
  marketplace = await openMarketplace();
});
afterAll(() => marketplace.close());

const email = { email: CAMILLE.email };
const device = {
  one_signal_user_id: null,
  app_version: '1.2.0',
  device_os: 'ios',
  device_os_version: '26.1',
  device_model: 'iPhone 17',
};
const facebook = { provider: 'facebook', accessToken: 'new-lea', userID: '42' } as const;
const google = { provider: 'google', accessToken: 'new-lea' } as const;

it.each<[request: string, call: () => Promise<unknown>, body: object | undefined]>([
  ['GET /universes?with_disabled=1', universes.get, undefined],
  ['GET /config', config.get, undefined],
  ['GET /user', user.get, undefined],
  ['POST /user', () => user.create({ first_name: 'Léa' }), { user: { first_name: 'Léa' } }],
  ['PUT /user', () => user.update({ company: null }), { user: { company: null } }],
  ['PUT /user', () => user.updatePhone(device), { user: device }],
  ['DELETE /user', user.delete, undefined],
  ['POST /user/email_exists', () => user.emailExists(email), { user: email }],
  [
    'POST /user/create_with_token',
    () => user.oauthConnect(facebook),
    { omniauth: { provider: 'facebook', access_token: 'new-lea', uid: '42' } },
  ],
  [
    'POST /user/create_with_token',
    () => user.oauthConnect(google, { phone: '+33612345678' }),
    { omniauth: { provider: 'google', access_token: 'new-lea' }, user: { phone: '+33612345678' } },
  ],
  ['POST /session', () => session.create(CAMILLE), { user: CAMILLE }],
  ['POST /session', session.getCookie, undefined],
  ['DELETE /session', () => session.del('a token'), undefined],
  ['POST /passwords', () => password.create(email), { user: email }],
  ['POST /net_promoter_scores', () => nps.create(9), { score: 9 }],
  ['POST /net_promoter_scores', () => nps.create(2, 'Late'), { score: 2, comment: 'Late' }],
])('sends %s', async (request, call, body) => {
  setCurrentCountry('GB');
  setAuthorizationToken('a token');
  // Only the request matters here: the marketplace may reject it.
  await call().catch(() => {});
  const received = marketplace.requests.at(-1);
  expect(`${received?.method} ${received?.url}`).toBe(request.replace(' ', ' /api/v1'));
  expect(received?.body).toEqual(body);
  expect(received?.headers).toMatchObject({
    accept: 'application/json',
    'accept-language': 'en',
    'content-type': 'application/json',
    'tolvik-country': 'GB',
    authorization: 'a token',
  });
});
