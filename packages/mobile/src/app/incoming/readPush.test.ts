import { readPush } from './readPush';

const about = (bookingType: string) => ({ bookingId: 'id_1', bookingType });
const tab = (screen: string, bookingType: string, notification?: string) => ({
  screen: 'BookingShow',
  params: { screen, ...about(bookingType), notification },
});

it.each<[type: string, event: string, staleData: string, destination: object | undefined]>([
  ['order', 'new_message', 'messages previews', tab('BookingMessages', 'order')],
  [
    'order',
    'confirmed',
    'notifications pendingPreviews bookings',
    { screen: 'CelebrationOrder', params: about('order') },
  ],
  ['order', 'debit_failed', 'notifications pendingPreviews bookings', undefined],
  ['order', 'user_tip', 'pastPreviews bookings', tab('BookingInfos', 'order', 'order_tip')],
  ['order', 'order_pro_replacement', 'previews bookings', tab('BookingInfos', 'order')],
  ['potential', 'order_pro_replacement', 'previews bookings', tab('BookingInfos', 'potential')],
  [
    'potential',
    'exclusive_pro_no_response',
    'pendingPreviews notifications bookings',
    tab('BookingInfos', 'potential', 'proposal_exclusive_pro_no_response'),
  ],
])(
  'maps the push %s/%s to the responses to refetch and the screen to open',
  (type, event, staleData, destination) => {
    const push = readPush({ type, event, id: 'id_1' });
    expect(push.staleData.join(' ')).toBe(staleData);
    expect(push.destination).toEqual(destination);
  },
);

it('opens the sponsorship screen although the push has no id', () => {
  expect(readPush({ type: 'user', event: 'remind_unused_sponsor_promotion' }).destination).toEqual({
    screen: 'Sponsorship',
  });
});

it.each([undefined, null, '', ' ', 42, {}, '..', '../../session'])(
  'opens no screen when the id is %j',
  (id) => {
    const push = readPush({ type: 'order', event: 'confirmed', id });
    expect(push.staleData).toContain('notifications');
    expect(push.destination).toBeUndefined();
  },
);

it.each([
  { type: 'order', event: 'toString', id: 'id_1' },
  { type: 'potential', event: 'confirmed', id: 'id_1' },
  { type: 'user', event: 'new_message', id: 'id_1' },
  {},
])('does nothing for the unknown push %j', (payload) => {
  expect(readPush(payload)).toEqual({ staleData: [] });
});
