import { act, renderHook, waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { BookingType } from '@tolvik/common/bookings/types';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { useGiveTip, useUpdateInstantTaxCreditInterested } from './bookingChanges';
import { createBookingQueryKey } from './bookingKeys';
import { useGetBooking } from './bookings';
import { useCancelBooking, useGetCancellationInfo } from './cancellation';
import { useRefuseCounterProposalMutation } from './counterProposals';
import { createBookingMessagesQueryKey, sortMessages } from './messages';
import { queryClient } from './queryClient';
import { useCreateBookingMessage } from './sendMessage';

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
});
afterEach(() => marketplace.close());

const renderQuery = <Result>(hook: () => Result) => renderHook(hook, withProviders());

const mockBody = (route: string, body: unknown) => marketplace.mockResponse(route, { body });
const listRequests = () => marketplace.requests.map(({ method, path }) => `${method} ${path}`);

const ORDER = 'GET /customer/orders/order_cleaning';
const POTENTIAL = 'GET /customer/potentials/potential_haircut';

describe('the booking to show', () => {
  beforeEach(() => {
    mockBody(ORDER, { data: cleaningOrder });
    mockBody(POTENTIAL, { data: haircutPotential });
  });

  it.each<[string, string, BookingType, object, string, string[]]>([
    ['an order', 'order_cleaning', 'order', {}, 'order_cleaning', [ORDER]],
    [
      'a potential that a pro accepted',
      'potential_haircut',
      'potential',
      { data: { public_id: 'order_cleaning' } },
      'order_cleaning',
      [`${POTENTIAL}/orders/next`, ORDER],
    ],
    [
      'a pending potential',
      'potential_haircut',
      'potential',
      { data: null },
      'potential_haircut',
      [`${POTENTIAL}/orders/next`, POTENTIAL],
    ],
  ])('is found for %s', async (_, id, type, next, shown, requests) => {
    mockBody(`${POTENTIAL}/orders/next`, next);
    const { result } = await renderQuery(() => useGetBooking(id, type));
    await waitFor(() => expect(result.current.data?.public_id).toBe(shown));
    expect(listRequests()).toEqual(requests);
  });

  it('stays the same object until its data changes', async () => {
    const order = { ...cleaningOrder, ends_at: '2026-07-13 11:30:00' };
    mockBody(ORDER, { data: order });
    const { result } = await renderQuery(() => useGetBooking('order_cleaning', 'order'));
    await waitFor(() => expect(result.current.data).toBeDefined());
    const refetch = async () => {
      await act(() => queryClient.refetchQueries());
      return queryClient.getQueryData(createBookingQueryKey('order_cleaning', 'order'));
    };
    expect(await refetch()).toBe(result.current.data);
    mockBody(ORDER, { data: { ...order, pro_late: true } });
    expect(await refetch()).toMatchObject({ pro_late: true });
  });

  it.each([
    ['on screen', true],
    ['no longer on screen', false],
  ])('keeps a tip when a response from before arrives after it, while it is %s', async (_, isOnScreen) => {
    const respond = marketplace.holdResponse(ORDER);
    const view = await renderQuery(() => useGetBooking('order_cleaning', 'order'));
    await waitFor(() => expect(listRequests()).toEqual([ORDER]));
    if (!isOnScreen) await view.unmount();

    const tipped = { data: { ...cleaningOrder, tip_amount: 500 } };
    mockBody('POST /customer/orders/order_cleaning/tip', tipped);
    mockBody(ORDER, tipped);
    const { result } = await renderQuery(() => useGiveTip(() => {}));
    await act(async () => result.current.giveTip({ orderId: 'order_cleaning', amount: 500 }));
    const getCached = () => queryClient.getQueryData(createBookingQueryKey('order_cleaning', 'order'));
    await waitFor(() => expect(getCached()).toMatchObject({ tip_amount: 500 }));
    respond();
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(getCached()).toMatchObject({ tip_amount: 500 });
  });

  it('is undefined when the request for its next order fails', async () => {
    marketplace.injectFault(`${POTENTIAL}/orders/next`, { drop: true });
    const { result } = await renderQuery(() => useGetBooking('potential_haircut', 'potential'));
    await waitFor(() => expect(result.current.error).toBeTruthy());
    expect(listRequests()).not.toContain(POTENTIAL);
  });
});

describe('messages', () => {
  const createMessage = (id: number, emitted_at: string): BookingMessage => ({
    id,
    category: 'user_to_pro',
    user_read: true,
    body: { text: '', html: '' },
    emitted_at,
  });

  it('are sorted newest first, also with different UTC offsets', () => {
    const list = [
      createMessage(1, '2026-07-07T10:00:00+02:00'),
      createMessage(2, '2026-07-07T09:00:00Z'),
      createMessage(3, '2026-07-07T10:00:00+02:00'),
    ];
    expect(sortMessages(list).map(({ id }) => id)).toEqual([2, 1, 3]);
  });

  it('are added to the conversation after they were sent, with their picture', async () => {
    mockBody('POST /customer/orders/order_cleaning/messages', createMessage(4, '2026-07-07T10:00:00Z'));
    const { result } = await renderQuery(() => useCreateBookingMessage('order_cleaning', () => {}));
    const image = { uri: 'data:image/png;base64,AAAA', type: 'image/png', name: 'door.png' };
    await act(async () => {
      result.current.createBookingMessage({ message: '', image });
    });
    const key = createBookingMessagesQueryKey('order_cleaning', 'order');
    await waitFor(() => expect(queryClient.getQueryData(key)).toMatchObject([{ id: 4 }]));
    expect(marketplace.requests[0]?.body).toEqual({
      image: expect.objectContaining({ name: 'door.png', type: 'image/png' }),
    });
  });
});

describe('a cancellation', () => {
  it.each<[BookingType, string, object]>([
    ['order', 'x'.repeat(501), { reason: 'ill', reason_detail: 'x'.repeat(500), all_potential_orders: true }],
    ['potential', '', { reason: 'ill' }],
  ])('of type "%s" sends only the allowed fields', async (type, reasonDetail, body) => {
    const afterCancel = jest.fn();
    mockBody(`DELETE /customer/${type}s/b1/cancel`, {});
    const { result } = await renderQuery(() => useCancelBooking(afterCancel));
    const cancellation = {
      type,
      publicId: 'b1',
      reason: 'ill',
      reasonDetail,
      shouldCancelAllRecurrences: true,
    };
    await act(async () => result.current.cancelBooking(cancellation));
    await waitFor(() => expect(afterCancel).toHaveBeenCalled());
    expect(marketplace.requests[0]?.body).toEqual(body);
  });

  it('fetches the conditions of each session', async () => {
    mockBody('GET /customer/orders/cancellation_info', { data: [] });
    const { result } = await renderQuery(() => useGetCancellationInfo({ booking: cleaningOrder }));
    await waitFor(() => expect(result.current.data).toEqual([]));
    expect(marketplace.requests[0]?.query).toEqual({
      public_ids: ['order_first', 'order_cleaning', 'order_last'],
    });
  });
});

it.each([
  ['Cancelled', 'success'],
  ['Proposed', 'error'],
])(
  'is %s after a proposal was turned down with the booking, without a response: %s',
  async (stage, outcome) => {
    const showOutcome = jest.fn();
    marketplace.injectFault('PUT /customer/counter_proposals/offer_1/refuse', { drop: true });
    mockBody(POTENTIAL, { data: { ...haircutPotential, stage } });
    mockBody(`${POTENTIAL}/counter_proposals`, { data: [] });
    const { result } = await renderQuery(() => useRefuseCounterProposalMutation());
    const proposal = { option: 'cancel', comment: null, counter_proposal_auto: true } as const;
    const ids = { potentialPublicId: 'potential_haircut', counterProposalPublicId: 'offer_1' };
    await act(async () =>
      result.current.refuseCounterProposal(
        { ...ids, proposal },
        { onSuccess: () => showOutcome('success'), onError: () => showOutcome('error') },
      ),
    );
    await waitFor(() => expect(showOutcome).toHaveBeenCalledWith(outcome));
  },
);

it.each([
  ['potential_9', 'potential_9'],
  [null, 'order_cleaning'],
])('saves the tax credit choice of an order with the potential %s', async (potential_public_id, id) => {
  mockBody(`PUT /customer/potentials/${id}`, {});
  const afterUpdate = jest.fn();
  const { result } = await renderQuery(() => useUpdateInstantTaxCreditInterested(afterUpdate));
  const booking = { ...cleaningOrder, potential_public_id };
  await act(async () =>
    result.current.updateInstantTaxCreditInterested({
      booking,
      isInterested: true,
    }),
  );
  await waitFor(() => expect(afterUpdate).toHaveBeenCalledWith(true));
  expect(marketplace.requests[0]?.body).toEqual({ potential: { instant_tax_credit_interested: true } });
});

it('keeps the tax credit update pending until the booking is refetched', async () => {
  mockBody(ORDER, { data: cleaningOrder });
  mockBody('PUT /customer/potentials/:id', {});
  const { result } = await renderQuery(() => ({
    booking: useGetBooking('order_cleaning', 'order').data,
    ...useUpdateInstantTaxCreditInterested(() => {}),
  }));
  await waitFor(() => expect(result.current.booking).toBeDefined());

  const respond = marketplace.holdResponse(ORDER);
  const change = { booking: cleaningOrder, isInterested: true };
  await act(async () => result.current.updateInstantTaxCreditInterested(change));
  await waitFor(() => expect(listRequests().filter((request) => request === ORDER)).toHaveLength(2));
  expect(result.current.isUpdatingInstantTaxCreditInterested).toBe(true);
  respond();
  await waitFor(() => expect(result.current.isUpdatingInstantTaxCreditInterested).toBe(false));
});
