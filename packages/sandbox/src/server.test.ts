import { CAMILLE, OLIVER } from './records/customers.ts';
import { type Sandbox, startSandbox } from './server.ts';

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
});

afterEach(() => sandbox.close());

const ask = (
  route: string,
  { headers = {}, body }: { headers?: Record<string, string>; body?: unknown } = {},
) => {
  const [method, path] = route.split(' ');
  return fetch(`${sandbox.url}/api/v1${path}`, {
    method,
    headers,
    body: body ? JSON.stringify(body) : undefined,
  });
};

const signIn = async (user: typeof CAMILLE) => {
  const response = await ask('POST /session', { body: { user } });
  return { authorization: response.headers.get('authorization') ?? '' };
};

const camille = () => signIn(CAMILLE);
const oliver = () => signIn(OLIVER);

const FORM = {
  salutation: 'Mme',
  first_name: 'Nora',
  last_name: 'Petit',
  email: 'nora@example.test',
  phone: '+33611223344',
  password: 'longenough',
  address: '3 Rue Oberkampf, 75011 Paris, France',
  zip_code: '75011',
  country_code: 'FR',
};

describe('the server', () => {
  it('parses array parameters and answers in the language of the request', async () => {
    const response = await ask(
      'GET /customer/prestations?universe=cleaning&zone=1&prestations%5B%5D=a&prestations%5B%5D=b',
      {
        headers: { 'accept-language': 'en', 'tolvik-country': 'GB' },
      },
    );
    const { data } = await response.json();
    expect(data.map(({ title }: { title: string }) => title)).toContain('End of tenancy cleaning');
    expect(data[0].image_url).toMatch(`${sandbox.url}/pictures/`);
    expect(sandbox.requests).toMatchObject([
      {
        method: 'GET',
        path: '/customer/prestations',
        query: { universe: 'cleaning', prestations: ['a', 'b'] },
      },
    ]);
  });

  it.each([
    ['http://localhost:8081', 'http://localhost:8081'],
    ['https://elsewhere.example', null],
  ])('allows cross-origin requests only from localhost: %s', async (origin, allowed) => {
    const response = await ask('GET /config', { headers: { origin } });
    expect(response.headers.get('access-control-allow-origin')).toBe(allowed);
  });

  it('answers unknown paths and invalid bodies with a JSON error', async () => {
    const unknown = await ask('GET /nowhere');
    expect([unknown.status, await unknown.json()]).toEqual([404, { error: expect.any(String) }]);
    const broken = await fetch(`${sandbox.url}/api/v1/session`, { method: 'POST', body: '{"user":' });
    expect([broken.status, await broken.json()]).toEqual([400, { error: expect.any(String) }]);
  });

  it('prefers a fixed path to one with a parameter', async () => {
    const response = await fetch(`${sandbox.url}/pages/cleaning-guide.pdf`);
    expect(response.headers.get('content-type')).toBe('application/pdf');
  });

  it('sends a mock response the given number of times', async () => {
    sandbox.mockResponse('GET /universes/:reference/at/:date', { status: 502, body: '<html>', times: 1 });
    const path = 'GET /universes/cleaning/at/2026-01-01T10:00:00';
    expect(await (await ask(path)).text()).toBe('<html>');
    expect(await (await ask(path)).json()).toMatchObject({ reference: 'cleaning' });
  });

  it.each([
    ['GET /univers', 'GET /universes'],
    ['POST /config', 'GET /config'],
    ['GET /customer/order/:id', 'GET /customer/orders/:id'],
  ])('refuses to mock the mistyped route %s, or to inject a fault', (route, similar) => {
    expect(() => sandbox.mockResponse(route, {})).toThrow(similar);
    expect(() => sandbox.injectFault(route, {})).toThrow(similar);
    expect(() => sandbox.holdResponse(route)).toThrow(similar);
  });

  it('drops and truncates responses until the fault is removed', async () => {
    const removeDrop = sandbox.injectFault('GET /config', { drop: true });
    await expect(ask('GET /config')).rejects.toThrow();
    removeDrop();
    const removeGarble = sandbox.injectFault('GET /config', { garble: true });
    await expect((await ask('GET /config')).json()).rejects.toThrow();
    removeGarble();
    expect(await (await ask('GET /config')).json()).toHaveProperty('routes');
  });

  it('holds back one response, while later ones are sent', async () => {
    const release = sandbox.holdResponse('GET /config');
    const arrived: string[] = [];
    const first = ask('GET /config').then(() => arrived.push('first'));
    while (sandbox.requests.length === 0) await new Promise(setImmediate);
    await ask('GET /config').then(() => arrived.push('second'));
    release();
    await first;
    expect(arrived).toEqual(['second', 'first']);
  });

  it('also answers on this machine when it is open to the network', async () => {
    const open = await startSandbox({ host: '192.0.2.1' });
    expect(open.url).toBe(`http://192.0.2.1:${open.port}`);
    expect((await fetch(`http://127.0.0.1:${open.port}/api/v1/config`)).status).toBe(200);
    await open.close();
  });

  it('serves no file from outside the static folder', async () => {
    const site = await startSandbox({ staticFolder: __dirname });
    expect((await fetch(`${site.url}/server.ts`)).status).toBe(200);
    expect((await fetch(`${site.url}/..%2Fpackage.json`)).status).toBe(404);
    await site.close();
  });
});

describe('the address search', () => {
  const search = async (input: string, country: 'FR' | 'GB') => {
    const components = country === 'GB' ? 'country:gb' : 'country:fr-fr';
    const query = new URLSearchParams({ input, components });
    const response = await fetch(`${sandbox.url}/localities/autocomplete/?${query}`);
    return (await response.json()).localities;
  };

  it.each([
    ['12 rue de la paix', 'FR', '12 Rue de la Paix, 75002 Paris, France'],
    ['5 bis avenue Victor Hugo, 69002 Lyon', 'FR', '5 bis Avenue Victor Hugo, 69002 Lyon, France'],
    ['3 rue de la république lyon', 'FR', '3 Rue de la République, 69002 Lyon, France'],
    ['5 cours Gambetta Lyon', 'FR', '5 Cours Gambetta, 69002 Lyon, France'],
    ['5 cours Gambetta 69003', 'FR', '5 Cours Gambetta, 69003 Lyon, France'],
    ['10 Downing Street', 'GB', '10 Downing Street, London SW1A 2AA, United Kingdom'],
    ['221b baker street nw1 6xe', 'GB', '221b Baker Street, London NW1 6XE, United Kingdom'],
  ] as const)('finds %s in %s', async (input, country, found) => {
    const [{ public_id, description }] = await search(input, country);
    expect(description).toBe(found);
    const response = await fetch(`${sandbox.url}/localities/details?${new URLSearchParams({ public_id })}`);
    expect((await response.json()).result).toMatchObject({ types: ['address'], formatted_address: found });
  });

  it('suggests known streets while only the beginning of the name is typed', async () => {
    const found = await search('12 rue de la', 'FR');
    expect(found.length).toBeGreaterThan(1);
    expect(found[0].description).toMatch(/^12 Rue de la Convention/);
  });
});

describe('an account', () => {
  it('ends only the current session at sign-out, and all sessions when it is deleted', async () => {
    const [phone, tablet] = [await camille(), await camille()];
    await ask('DELETE /session', { headers: phone });
    expect((await ask('GET /user', { headers: phone })).status).toBe(401);
    expect((await ask('GET /user', { headers: tablet })).status).toBe(200);
    await ask('DELETE /user', { headers: tablet });
    expect((await ask('GET /user', { headers: tablet })).status).toBe(401);
  });

  it('requires a complete form and an unused e-mail address', async () => {
    const response = await ask('POST /user', { body: { user: FORM } });
    const headers = { authorization: response.headers.get('authorization') ?? '' };
    expect(await (await ask('GET /user', { headers })).json()).toMatchObject({
      email: FORM.email,
      zip_code: '75011',
    });
    expect(
      (await ask('POST /user/email_exists', { body: { user: { email: 'NORA@example.test' } } })).status,
    ).toBe(422);
    const again = await ask('POST /user', { body: { user: { ...FORM, phone: '' } } });
    expect([again.status, (await again.json()).errors]).toEqual([
      422,
      [expect.any(String), expect.any(String)],
    ]);
  });

  it('ignores changes to fields that the customer can’t edit', async () => {
    const headers = await oliver();
    const user = await (await ask('GET /user', { headers })).json();
    const sent = { ...user, first_name: 'Olly', membership: { origin: 'paid' }, public_id: 'cus_camille' };
    const { data } = await (await ask('PUT /user', { headers, body: { user: sent } })).json();
    expect(data).toEqual({ ...user, first_name: 'Olly' });
  });

  it('keeps its address while the customer has a pending booking', async () => {
    const headers = await camille();
    const user = await (await ask('GET /user', { headers })).json();
    const change = (fields: object) => ask('PUT /user', { headers, body: { user: { ...user, ...fields } } });
    expect((await change({ zip_code: '75011' })).status).toBe(422);
    expect((await change({ phone: '+33600000000' })).status).toBe(200);
  });

  it('is created by a social sign-in only after the sign-up form is complete', async () => {
    const omniauth = { provider: 'google', access_token: 'new-lea' };
    const unknown = await ask('POST /user/create_with_token', { body: { omniauth } });
    expect([unknown.status, await unknown.json()]).toEqual([
      422,
      expect.objectContaining({ email: 'lea@social.test', first_name: 'Léa', errors: [] }),
    ]);
    const form = { ...FORM, email: 'other@example.test', password: '' };
    expect((await ask('POST /user/create_with_token', { body: { omniauth, user: form } })).status).toBe(200);
    expect(await (await ask('POST /user/create_with_token', { body: { omniauth } })).json()).toMatchObject({
      email: 'other@example.test',
    });
  });

  it('has no access to memberships and documents of other customers', async () => {
    const stranger = await oliver();
    const owner = await camille();
    expect((await ask('DELETE /customer/memberships/mem_camille', { headers: stranger })).status).toBe(404);
    expect((await ask('DELETE /customer/memberships/mem_camille', { headers: owner })).status).toBe(200);

    const { data } = await (await ask('GET /customer/administrative_documents', { headers: owner })).json();
    const file = data.tax[0].pdf_url;
    expect((await fetch(file, { headers: stranger })).status).toBe(404);
    expect(await (await fetch(file, { headers: owner })).text()).toMatch(/^%PDF/);
  });
});
