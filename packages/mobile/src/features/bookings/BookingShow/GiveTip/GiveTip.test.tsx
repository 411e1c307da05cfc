import { act, fireEvent, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { useGiveTip } from '@/data/queries/bookingChanges';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { openBooking } from '@/testing/openBooking';
import { closePhone, marketplace, openCamillesPhone, requestsOf } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';

const TIP = 'POST /customer/orders/:id/tip';
const TOO_LATE = 'You can only tip up to 24 hours after your session.';
const THANKS = /Your tip of €5 has been transferred to Mei/;

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const getSendButton = () => screen.getByRole('button', { name: 'Send to Mei' });
const openFromNotification = (events: string[] = []) =>
  openBooking('massage', events, { notification: 'order_tip' });

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('sends a tip, after a first attempt that failed', async () => {
  marketplace.mockResponse(TIP, { status: 500, body: { error: 'Out of order' }, times: 1 });
  const { bookingId } = await openBooking('massage');
  await press('Tip Mei');
  expect(getSendButton()).toBeDisabled();
  await choose('€5');
  await press('Send to Mei');
  await screen.findByText('Out of order');
  const respond = marketplace.holdResponse(TIP);
  await press('Send to Mei');
  await screen.findByRole('button', { name: /Send to Mei/, busy: true });
  respond();
  await screen.findByText(THANKS);
  expect(screen.queryByRole('button', { name: 'Send to Mei' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Tip Mei' })).toBeNull();
  expect(requestsOf(`POST /customer/orders/${bookingId}/tip`)[1]?.query).toMatchObject({ amount: '500' });
});

it('sends no second tip if the network failed after the server had received the first', async () => {
  const { bookingId } = await openBooking('massage');
  await press('Tip Mei');
  await choose('€5');
  marketplace.injectFault(TIP, { drop: true });
  const reconnect = marketplace.injectFault('GET /customer/orders/:id', { drop: true });
  await press('Send to Mei');
  await screen.findByText(/^Network error/);
  reconnect();
  await choose('€10');
  await press('Send to Mei');
  await waitFor(() => expect(screen.queryByText('Did you enjoy your session?')).toBeNull());
  expect(screen.getByText(THANKS)).toBeVisible();
  expect(requestsOf(`POST /customer/orders/${bookingId}/tip`)).toHaveLength(1);
});

it('tells customers who have already closed the dialog that the tip failed', async () => {
  await openBooking('massage');
  await press('Tip Mei');
  await choose('€5');
  marketplace.mockResponse(TIP, { status: 500, body: { error: 'Out of order' }, times: 1 });
  const respond = marketplace.holdResponse(TIP);
  await press('Send to Mei');
  await press('Close');
  respond();
  await screen.findByText('Out of order');
  expect(screen.queryByRole('button', { name: 'Send to Mei' })).toBeNull();
});

it('shows the refusal of a second tip', async () => {
  await openBooking('massage');
  await press('Tip Mei');
  const order = marketplace.state.orders.findLast(({ details }) => details.universe === 'massage');
  if (order) order.tip_amount = 300;
  await choose('€5');
  await press('Send to Mei');
  await screen.findByText(/Your tip of €3 has been transferred/);
  expect(screen.getByText('It is too late for a tip')).toBeVisible();
});

it.each([
  [500, true],
  [300, false],
])(
  'after a lost response, a known tip of %i cents counts as the €5 that were sent: %s',
  async (known, isGiven) => {
    marketplace.mockResponse(TIP, { status: 503 });
    const data = { ...cleaningOrder, tip_amount: known };
    marketplace.mockResponse('GET /customer/orders/:id', { body: { data } });
    const afterTip = jest.fn();
    const { result } = await renderHook(() => useGiveTip(afterTip), withProviders());
    await act(() => result.current.giveTip({ orderId: cleaningOrder.public_id, amount: 500 }));
    const hasFailed = () => result.current.giveTipError !== null;
    await waitFor(() =>
      expect([afterTip.mock.calls.length, hasFailed()]).toEqual([Number(isGiven), !isGiven]),
    );
  },
);

it.each([
  ['type', '00', undefined],
  ['type', '05', '500'],
  ['type', '123', '1200'],
  ['type', '2.50', '200'],
  ['paste', '2,50 €', '200'],
  ['type', '.50', undefined],
] as const)('customers who %s the amount %s give %s cents', async (enter, text, cents) => {
  const { bookingId } = await openFromNotification();
  await screen.findByRole('button', { name: 'Choose another amount' });
  await choose('€3');
  await press('Choose another amount');
  expect(getSendButton()).toBeDisabled();
  await userEvent[enter](screen.getByPlaceholderText('0'), text);
  await press('Send to Mei');
  if (cents) await screen.findByText(/has been transferred/);
  const [sent] = requestsOf(`POST /customer/orders/${bookingId}/tip`);
  expect(sent?.query.amount).toBe(cents);
});

describe('a notification about a tip', () => {
  it('opens the dialog, even if the cached booking is older than the session', async () => {
    const { bookingId, bookingType } = await openBooking('massage');
    await screen.findByText('Session done');
    await screen.unmount();
    queryClient.setQueryData<Booking>(
      createBookingQueryKey(bookingId, bookingType),
      (booking) => booking && { ...booking, stage: 'Accepted', can_be_tipped: false },
    );
    const respond = marketplace.holdResponse('GET /customer/orders/:id');
    await openFromNotification();
    await screen.findByText('Confirmed session');
    expect(screen.queryByText(TOO_LATE)).toBeNull();
    respond();
    await screen.findByText('Did you enjoy your session?');
  });

  it('shows an error instead of the dialog if it is too late', async () => {
    const order = marketplace.state.orders.findLast(({ details }) => details.universe === 'massage');
    if (order) order.details = { ...order.details, appointment: '2026-01-01 10:00:00' };
    await openFromNotification();
    await screen.findByText(TOO_LATE);
    expect(screen.queryByText('Did you enjoy your session?')).toBeNull();
  });

  it('only opens the booking if the session was cancelled', async () => {
    await openBooking('haircut', ['proAccepts', 'proCancels'], { notification: 'order_tip' });
    await screen.findByText('Session cancelled');
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.queryByText(TOO_LATE)).toBeNull();
  });

  it('shows a message instead of the dialog if the tip was already given', async () => {
    const order = marketplace.state.orders.findLast(({ details }) => details.universe === 'massage');
    if (order) order.tip_amount = 500;
    await openFromNotification();
    await screen.findByText(THANKS);
    await waitFor(() => expect(screen.queryByText(TOO_LATE)).toBeNull());
    expect(screen.queryByText('Did you enjoy your session?')).toBeNull();
  });
});
