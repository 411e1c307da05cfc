/*
 * Runs the app's query client against a test marketplace, and counts the requests that arrive to
 * see when a failed read is repeated. The cache is cleared after each test, so that no `config`
 * result carries over.
 */
import { onlineManager } from '@tanstack/react-query';
import { get } from '@/core/http/client';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { queryClient } from './queryClient';

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(async () => {
  queryClient.clear();
  await marketplace.close();
});

it.each([
  [
    'a rejected request',
    1,
    () => marketplace.mockResponse('GET /config', { status: 422, body: { errors: ['No'] } }),
  ],
  ['a server error', 2, () => marketplace.mockResponse('GET /config', { status: 500, body: {} })],
  ['a lost connection', 2, () => marketplace.injectFault('GET /config', { drop: true })],
])('reports %s after %i requests', async (_, requests, fail) => {
  fail();
  // The retry rule is the client's own, only the delay is shorter. It gets 0 after the first
  // failure, and 0 < 1 allows one repeat: a 422 is sent once, a 500 twice.
  const read = queryClient.fetchQuery({
    queryKey: ['config'],
    queryFn: () => get('/config'),
    retry: queryClient.getDefaultOptions().queries?.retry,
    retryDelay: 1,
  });
  await expect(read).rejects.toThrow();
  expect(marketplace.requests).toHaveLength(requests);
});

it('fails at once in an offline browser, instead of waiting for a network', async () => {
  onlineManager.setOnline(false);
  marketplace.injectFault('GET /config', { drop: true });
  // With React Query's default network mode, this would pause while offline and never reject.
  const read = queryClient.fetchQuery({ queryKey: ['config'], queryFn: () => get('/config') });
  await expect(read).rejects.toThrow();
  onlineManager.setOnline(true);
});
