import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import type { ApiError } from './ApiError';
import { get, setAuthorizationToken } from './client';
import { getMessages, toError } from './errors';
import { fetchFile } from './fetchFile';
import { buildUrl, pathSegment } from './url';

const UNKNOWN = 'An unknown error occurred as we were processing your request';
const NO_NETWORK = 'Network error, please check your internet connection ';

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

const getFailure = async (call: Promise<unknown>) => {
  const failure: Partial<ApiError> = await call.then(
    () => ({ message: 'No failure' }),
    (error) => error,
  );
  const { message, status, errors, response } = failure;
  return { message, status, errors, response };
};

it.each<[form: string, body: unknown, message: string, errors?: unknown]>([
  [
    'a message beside errors by field',
    { message: 'No', errors: { email: ['taken'] } },
    'No',
    { email: ['taken'] },
  ],
  ['a list', { errors: ['One', 'Two'] }, 'One. Two', ['One', 'Two']],
  ['an empty list', { errors: [] }, UNKNOWN],
  ['one error', { error: 'Sign in first' }, 'Sign in first'],
  ['one error beside null', { error: 'Sign in first', errors: null }, 'Sign in first'],
  ['a text', { errors: 'Closed' }, 'Closed'],
  ['a payment error', { errors: { payment: 'Card refused' } }, 'Card refused', { payment: 'Card refused' }],
  [
    'errors of a potential',
    { errors: { potential: ['Too late', 'Too far'] } },
    'Too late. Too far',
    { potential: ['Too late', 'Too far'] },
  ],
  [
    'errors by field',
    { errors: { email: ['Taken'], phone: ['Too short'] } },
    'Taken. Too short',
    { email: ['Taken'], phone: ['Too short'] },
  ],
  ['a record without any text', { code: 7 }, `${UNKNOWN}: {"code":7}`],
  ['null', null, UNKNOWN],
  ['an empty record of errors', { errors: {} }, UNKNOWN],
  ['errors without a text', { errors: { potential: [], payment: null } }, UNKNOWN],
  ['secrets', { code: 7, client_secret: 'pi_secret', token: 'abc' }, `${UNKNOWN}: {"code":7}`],
])('reads the message of an error response with %s', async (_, body, message, errors = [message]) => {
  marketplace.mockResponse('GET /config', { status: 422, body });
  expect(await getFailure(get('/config'))).toEqual({ message, status: 422, errors, response: body });
});

it.each<[fault: string, cause: () => void, message: string]>([
  ['an error page of a proxy', () => respondWithHtml(502), UNKNOWN],
  ['a web page instead of JSON', () => respondWithHtml(200), UNKNOWN],
  ['an incomplete response', () => marketplace.injectFault('GET /config', { garble: true }), UNKNOWN],
  ['a lost connection', () => marketplace.injectFault('GET /config', { drop: true }), NO_NETWORK],
])('throws an error with a message for %s', async (_, cause, message) => {
  cause();
  expect(await getFailure(get('/config'))).toEqual({ message, errors: [message] });
});

const respondWithHtml = (status: number) =>
  marketplace.mockResponse('GET /config', {
    status,
    body: Buffer.from('<html>Bad gateway</html>'),
    headers: { 'content-type': 'text/html' },
  });

it('throws an error with a message when there is no network', async () => {
  await marketplace.close();
  expect(await getFailure(get('/config'))).toEqual({ message: NO_NETWORK, errors: [NO_NETWORK] });
});

it('gives up after a minute without a response', async () => {
  marketplace.injectFault('GET /config', { until: new Promise(() => {}) });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const failure = getFailure(get('/config'));
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  expect(await failure).toEqual({ message: NO_NETWORK, errors: [NO_NETWORK] });
});

it.each<[what: string, send: () => Promise<unknown>, seconds: number]>([
  ['a response', () => get('/config'), 60],
  ['a response with a shorter time-out', () => get('/config', { timeout: 5000 }), 5],
  ['a document', () => fetchFile(`${marketplace.url}/api/v1/config`, {}), 60],
])('gives up on %s that stops half-way', async (_, send, seconds) => {
  marketplace.injectFault('GET /config', { stall: true });
  const fetch = jest.spyOn(globalThis, 'fetch');
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const failure = getFailure(send());
  await fetch.mock.results[0]?.value;
  jest.advanceTimersByTime(seconds * 1000);
  jest.useRealTimers();
  fetch.mockRestore();
  expect(await failure).toEqual({ message: NO_NETWORK, errors: [NO_NETWORK] });
});

it('sends no token once it is cleared', async () => {
  setAuthorizationToken('a token');
  setAuthorizationToken('');
  await get('/config');
  expect(marketplace.requests[0]?.headers).not.toHaveProperty('authorization');
});

it('does not return an error response as the requested file', async () => {
  marketplace.mockResponse('GET /invoice.pdf', { status: 404, body: { error: 'No invoice yet' } });
  const failure = await getFailure(fetchFile(`${marketplace.url}/invoice.pdf`, {}));
  expect(failure).toMatchObject({ message: 'No invoice yet', status: 404 });
});

it.each([
  [{ ids: ['a', 'b'] }, '?ids%5B%5D=a&ids%5B%5D=b'],
  [{ pro: { gender: 'woman' } }, '?pro%5Bgender%5D=woman'],
  [{ from: undefined, to: null, q: 'é & co' }, '?to=&q=%C3%A9%20%26%20co'],
  [{ ids: [] }, ''],
])('formats the query %j', (query, written) => {
  expect(buildUrl('https://host:1/api/v1?old=1#top', '/user', query)).toBe(
    `https://host:1/api/v1/user${written}`,
  );
});

it('encodes an id as a single path segment', () => {
  expect(pathSegment('a/../b?c')).toBe('a%2F..%2Fb%3Fc');
  for (const id of ['', '.', '..']) expect(() => pathSegment(id)).toThrow();
});

it.each([
  [undefined, []],
  ['Closed', ['Closed']],
  [
    ['One', 'Two'],
    ['One', 'Two'],
  ],
  [new Error('Broken'), ['Broken']],
])('returns the messages of %p', (failure, texts) => {
  expect(getMessages(failure)).toEqual(texts);
});

it('converts any thrown value to an error', () => {
  expect(toError('abc').message).toBe('"abc"');
  expect(toError({ message: 'Closed' }).message).toBe('Closed');
});
