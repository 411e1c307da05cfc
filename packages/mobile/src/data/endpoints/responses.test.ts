import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { administrativeDocuments } from './administrativeDocuments';
import { bookingPreviews } from './bookingPreviews';
import { cancellations } from './cancellations';
import { counterProposals } from './counterProposals';
import { messages } from './messages';
import { orders } from './orders';
import { potentials } from './potentials';
import { previousAddresses } from './previousAddresses';
import { proAccounts } from './proAccounts';
import { timeSlots } from './timeSlots';
import { universes } from './universes';

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

const mockAllResponses = (body: unknown) => {
  for (const method of ['GET', 'POST', 'PUT']) marketplace.mockResponse(`${method} /*`, { body });
};

const slots = { universe: 'haircut', exclusivePro: false };

describe.each([
  ['nothing', ''],
  ['null', null],
  ['a record without data', {}],
])('when the response contains %s', (_, body) => {
  it.each<[what: string, send: () => Promise<unknown>]>([
    ['an order', () => orders.get('o1')],
    ['the pro of an order', () => orders.getProAccount('o1')],
    ['a tip', () => orders.tip('o1', 500)],
    ['a new request', () => potentials.create({} as Parameters<typeof potentials.create>[0])],
    ['pauses', () => potentials.getPauses('p1')],
    ['certificates', administrativeDocuments.get],
    ['addresses', previousAddresses.getAll],
    ['time slots', () => timeSlots.get(slots)],
  ])('the request for %s throws an error with a message', async (__, send) => {
    mockAllResponses(body);
    await expect(send()).rejects.toThrow('An unknown error occurred as we were processing your request');
  });
});

it.each<[what: string, body: unknown, send: () => Promise<unknown>, read: unknown]>([
  ['addresses', { data: null }, previousAddresses.getAll, { data: [] }],
  ['messages', null, messages.getLatest, []],
  ['bookings', null, bookingPreviews.getPending, []],
  ['certificates', { data: { tax: null } }, administrativeDocuments.get, { data: { tax: [], caf: [] } }],
  [
    'languages of a pro',
    { data: { languages: null } },
    () => orders.getProAccount('o1'),
    { data: { languages: [] } },
  ],
  ['services of a pro', [{ universes: null }], proAccounts.getShareable, [{ universes: [] }]],
  [
    'closed time slots',
    { data: { closed_time_slots: null } },
    () => timeSlots.get(slots),
    { data: { closed_time_slots: [] } },
  ],
  [
    'times of a proposal',
    { data: [{ appointments: null }] },
    () => counterProposals.getAll('p1'),
    { data: [{ appointments: [] }] },
  ],
  [
    'fees of a cancellation',
    { data: [{ fees: null }] },
    () => cancellations.getInfo(['o1']),
    { data: [{ fees: [] }] },
  ],
  [
    'parts of a catalogue, but not kinds of a service',
    {
      categories: [
        { subcategories: null },
        { subcategories: [{ prestations: null }, { prestations: [{ kinds: null }] }] },
      ],
      zones: [{ area_codes: null }],
    },
    () => universes.getAtDate({ reference: 'massage', date: localDateTime() }),
    {
      categories: [
        { subcategories: [] },
        { subcategories: [{ prestations: [] }, { prestations: [{ kinds: null }] }] },
      ],
      zones: [{ area_codes: [] }],
    },
  ],
])('reads null as an empty list of %s', async (_, body, send, read) => {
  mockAllResponses(body);
  expect(await send()).toEqual(read);
});
