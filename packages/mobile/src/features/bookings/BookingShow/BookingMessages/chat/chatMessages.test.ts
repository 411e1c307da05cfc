import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { Booking, OrderRecord } from '@tolvik/common/bookings/types';
import { toChatMessages } from './chatMessages';

const pro: OrderRecord['pro'] = { public_id: 'pro_fatou', first_name: 'Fatou', gender: 'woman' };
const order: Booking = { ...cleaningOrder, pro, first_name: 'Camille', last_name: 'Roux' };

const createMessage = (category: string): BookingMessage => ({
  id: category,
  category,
  user_read: true,
  body: { text: '', html: '' },
  emitted_at: '2027-03-02 10:00:00',
});

it.each<[string, string, Booking, string, boolean]>([
  ['the pro', 'pro_to_user', order, 'Fatou', false],
  ['the customer', 'user_to_pro', order, 'Camille Roux', false],
  ['Tolvik', 'information', order, 'Tolvik', true],
  ['a pro who is missing in the booking', 'pro_to_user', haircutPotential, 'Tolvik', true],
])('names the author of a message from %s', (_, category, booking, name, system) => {
  expect(toChatMessages([createMessage(category)], booking)).toMatchObject([{ user: { name }, system }]);
});
