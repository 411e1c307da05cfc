import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { cancellations } from '@/data/endpoints/cancellations';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { proAccounts } from '@/data/endpoints/proAccounts';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { messages } from './messages';

let marketplace: Marketplace;

beforeAll(async () => {
  marketplace = await openMarketplace();
});
afterAll(() => marketplace.close());

const potential = { universe: 'haircut' } as PotentialRequest;
const reason = { reason: 'ill' };
const pause = { start_date: '2026-07-01', end_date: '2026-07-08', reason: 'Away' };

it.each<{ sends: string; call: () => Promise<unknown>; body?: object }>([
  {
    sends: 'GET /customer/pro_accounts/check_availability?universe=haircut',
    call: () => proAccounts.checkAvailability('haircut'),
  },
  {
    sends:
      'GET /customer/pro_accounts/previous?universe=cleaning&zip_code=75009&prestations%5B%5D=a&duration=120',
    call: () =>
      proAccounts.getPrevious({ universe: 'cleaning', zipCode: '75009', prestations: ['a'], duration: 120 }),
  },
  {
    sends: 'PUT /customer/potentials/p1',
    call: () => potentials.update('p1', potential),
    body: { potential },
  },
  {
    sends: 'PUT /customer/potentials/p1/find_new_pro',
    call: () => potentials.findNewPro({ publicId: 'p1', cancellationReason: 'wants_other_pro' }),
    body: { cancellation_reason: 'wants_other_pro' },
  },
  {
    sends: 'PUT /customer/potentials/p1/pro_gender',
    call: () => potentials.updatePotentialProGender({ publicId: 'p1', proGender: 'woman' }),
    body: { pro_gender: 'woman' },
  },
  {
    sends: 'POST /customer/orders/o1/change_requests',
    call: () => orders.createChangeRequest('o1', potential),
    body: { potential },
  },
  { sends: 'GET /customer/orders/..%2Fuser%3Fa', call: () => orders.get('../user?a') },
  { sends: 'POST /customer/orders/o1/tip?amount=500', call: () => orders.tip('o1', 500) },
  { sends: 'PUT /customer/orders/o1/alert_pro_late', call: () => orders.alertProLate('o1') },
  {
    sends: 'PUT /customer/potentials/p1/exclusive_accept_other_pros',
    call: () => potentials.acceptOtherPros('p1'),
  },
  {
    sends: 'DELETE /customer/orders/o1/cancel',
    call: () => cancellations.create('order', 'o1', reason),
    body: reason,
  },
  { sends: 'POST /customer/potentials/p1/pauses', call: () => potentials.pause('p1', pause), body: pause },
  { sends: 'GET /customer/potentials/p1/messages', call: () => messages.getByBooking('p1', 'potential') },
  { sends: 'PUT /customer/orders/o1/messages/mark_as_read', call: () => messages.markAsRead('o1') },
])('sends $sends', async ({ sends, call, body }) => {
  // Only the request matters here: these bookings do not exist in the marketplace.
  await call().catch(() => {});
  const received = marketplace.requests.at(-1);
  expect(`${received?.method} ${received?.url}`).toBe(sends.replace(' ', ' /api/v1'));
  expect(received?.body).toEqual(body);
});

it.each(['', '.', '..'])('sends no request for the booking id "%s"', (id) => {
  expect(() => orders.get(id)).toThrow();
});

it.each([{ public_id: 'p1' }, { data: { public_id: 'p1' } }])('reads the potential in %j', async (body) => {
  marketplace.mockResponse('PUT /customer/potentials/:id/find_new_pro', { body, times: 1 });
  const request = potentials.findNewPro({ publicId: 'p1', cancellationReason: 'wants_other_pro' });
  expect(await request).toEqual({ public_id: 'p1' });
});
