import { fireEvent, screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import type { LatestMessage } from '@tolvik/common/bookings/messages';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { Messages } from './Messages';

const LATEST = 'GET /customer/messages/orders_latest';

const findPicture = async (pro: string) => {
  const row = await screen.findByRole('button', { name: new RegExp(pro) });
  const [picture] = row.queryAll(({ type }) => type === 'Image');
  if (!picture) throw new Error(`There is no picture beside ${pro}`);
  return picture;
};

const open = () => openMainStack(store, { BookingShow: 'The conversation', Messages });

const welcome: LatestMessage = {
  id: 1,
  category: 'information',
  user_read: false,
  body: { text: 'Welcome', html: '' },
  emitted_at: '2027-03-02 10:00:00',
};

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('marks an unread message, and opens its conversation', async () => {
  await open();
  const row = await screen.findByRole('button', { name: /Fatou/ });
  expect(screen.getAllByLabelText('Unread message')).toHaveLength(1);
  await fireEvent.press(row);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'BookingShow',
    params: { screen: 'BookingMessages', bookingType: 'order' },
  });
});

it('shows no picture if neither the pro nor the configuration has one', async () => {
  marketplace.mockResponse('GET /config', {
    body: { data: { routes: {}, default_pro_profile_picture: null } },
  });
  await store.dispatch(actions.config.fetch());
  marketplace.mockResponse(LATEST, {
    body: [{ ...welcome, order: { ...cleaningOrder, pro: { first_name: 'Fatou' } } }],
  });
  await open();
  expect((await findPicture('Fatou')).props.source?.uri).toBeUndefined();
});

it('replaces a picture that can’t be loaded with the default one', async () => {
  await store.dispatch(actions.config.fetch());
  await open();
  expect((await findPicture('Fatou')).props.source.uri).toContain('fatou.png');
  await fireEvent(await findPicture('Fatou'), 'error');
  expect((await findPicture('Fatou')).props.source.uri).toContain('woman.png');
});

it('does not navigate on a press if a message belongs to no order', async () => {
  marketplace.mockResponse(LATEST, { body: [welcome] });
  await open();
  await fireEvent.press(await screen.findByText('Welcome'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Messages');
  expect(screen.queryByLabelText('Unread message')).toBeNull();
});
