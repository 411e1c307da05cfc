import { readPush } from './readPush';

const about = (bookingType: string) => ({ bookingId: 'id_1', bookingType });
const tab = (screen: string, bookingType: string, notification?: string) => ({
  screen: 'BookingShow',
  params: { screen, ...about(bookingType), notification },
});

it.each<[type: string, event: string, refreshes: string, destination: object | undefined]>([
  ['order', 'new_message', 'messages previews', tab('BookingMessages', 'order')],
  [
    'order',
    'confirmed',
    'notifications pendingPreviews pendingPotentials booking',
    { screen: 'CelebrationOrder', params: about('order') },
  ],
  ['order', 'debit_failed', 'notifications pendingPreviews booking', undefined],
  ['order', 'user_tip', 'pastPreviews booking', tab('BookingInfos', 'order', 'order_tip')],
  ['order', 'order_pro_replacement', 'previews pendingPotentials booking', tab('BookingInfos', 'order')],
  ['potential', 'order_pro_replacement', 'previews booking', tab('BookingInfos', 'potential')],
  [
    'potential',
    'exclusive_pro_no_response',
    'pendingPreviews notifications booking',
    tab('BookingInfos', 'potential', 'proposal_exclusive_pro_no_response'),
  ],
])(
  'maps the push %s/%s to the responses to refetch and the screen to open',
  (type, event, refreshes, destination) => {
    const push = readPush({ type, event, id: 'id_1' });
    expect(push.refreshes.join(' ')).toBe(refreshes);
    expect(push.booking).toEqual(about(type));
    expect(push.destination).toEqual(destination);
  },
);

it('opens the sponsorship screen although the push has no id', () => {
  expect(readPush({ type: 'user', event: 'remind_unused_sponsor_promotion' }).destination).toEqual({
    screen: 'Sponsorship',
  });
});

it.each([undefined, null, '', ' ', 42, {}, '..', '../../session'])(
  'opens no screen and refreshes no booking when the id is %j',
  (id) => {
    const push = readPush({ type: 'order', event: 'confirmed', id });
    expect(push.refreshes).toContain('notifications');
    expect([push.booking, push.destination]).toEqual([undefined, undefined]);
  },
);

it.each([
  { type: 'order', event: 'toString', id: 'id_1' },
  { type: 'potential', event: 'confirmed', id: 'id_1' },
  { type: 'user', event: 'new_message', id: 'id_1' },
  {},
])('does nothing for the unknown push %j', (payload) => {
  expect(readPush(payload)).toEqual({ refreshes: [] });
});
