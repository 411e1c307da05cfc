import { fireEvent, screen } from '@testing-library/react-native';
import type { LatestMessage } from '@tolvik/common/bookings/messages';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '../../../../jest/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '../../../../jest/phone';
import { Messages } from './Messages';

const LATEST = 'GET /customer/messages/orders_latest';

const open = () => openMainStack(store, { BookingShow: 'The conversation', Messages });

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('marks what the pro wrote last, and leads to the conversation', async () => {
  await open();
  const row = await screen.findByRole('button', { name: /Fatou/ });
  expect(screen.getAllByLabelText('Unread message')).toHaveLength(1);
  await fireEvent.press(row);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'BookingShow',
    params: { screen: 'BookingMessages', bookingType: 'order' },
  });
});

it('stays where it is on a message about no order', async () => {
  const message: LatestMessage = {
    id: 1,
    category: 'information',
    user_read: false,
    body: { text: 'Welcome', html: '' },
    emitted_at: '2027-03-02 10:00:00',
  };
  marketplace.replaceAnswer(LATEST, { body: [message] });
  await open();
  await fireEvent.press(await screen.findByText('Welcome'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Messages');
  expect(screen.queryByLabelText('Unread message')).toBeNull();
});
