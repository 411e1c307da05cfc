import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { BookedPro, Booking, OrderRecord, ProReview } from '@tolvik/common/bookings/types';
import { createBookingNextOrderIdQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { readTexts } from '@/testing/readTexts';
import { ProSection } from './ProSection';

const FIND_NEW_PRO = 'PUT /customer/potentials/potential_haircut/find_new_pro';
const PICTURES = {
  cloudImageToken: 'account',
  defaultProProfilePicture: { man: '', woman: '', dont_care: '' },
};

const review: ProReview = {
  id: 1,
  pro_rate: 4.25,
  pro_comment: 'On time',
  created_at: '2026-01-01 10:00:00',
  order: { user: { first_name: 'Emma' }, prestations_humanized: 'Cleaning' },
};
const fatou: BookedPro = {
  public_id: 'pro_fatou',
  first_name: 'Fatou',
  gender: 'woman',
  profile_url: 'https://tolvik.test/fatou',
  average_rating: 4.3,
  orders_delivered_count: 15,
  reviews: [review],
  universe_title: 'Nanny',
};

let shown: Booking = haircutPotential;
const BookingShow = () => <ProSection booking={shown} {...PICTURES} />;

const open = (pro: Partial<BookedPro> = {}, changes: Partial<OrderRecord> = {}) => {
  const { public_id: potential_public_id } = haircutPotential;
  shown = {
    ...cleaningOrder,
    potential_public_id,
    can_change_pro: true,
    pro: { ...fatou, ...pro },
    ...changes,
  };
  return openMainStack(store, { BookingProDetails: 'The profile', BookingShow });
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const confirmChange = async () => {
  await press('Change cleaner');
  await press('Confirm');
};

beforeEach(openPhone);
afterEach(closePhone);

it.each<[string, Partial<BookedPro>, string[], hasProfileLink: boolean]>([
  ['a good pro', {}, ['4.3/5', '(15 sessions)', 'Show recent reviews'], true],
  ['a good pro without reviews', { reviews: [] }, ['4.3/5', '(15 sessions)'], true],
  ['a good pro with few sessions', { orders_delivered_count: 14 }, ['4.3/5'], true],
  ['an average pro', { average_rating: 4.29, orders_delivered_count: 30 }, ['30 sessions done'], false],
  [
    'an average pro with few sessions',
    { average_rating: null, orders_delivered_count: 29 },
    ['New talent'],
    false,
  ],
])('shows the rating or the sessions of %s', async (_, pro, expected, hasProfileLink) => {
  await open(pro);
  const texts = readTexts();
  expect(texts.slice(texts.indexOf('Fatou') + 1, texts.indexOf('About me'))).toEqual(expected);
  expect(screen.queryByRole('link', { name: 'photo of Fatou' }) !== null).toBe(hasProfileLink);
});

it('shows and hides the reviews, including a review without a comment', async () => {
  await open({ reviews: [review, { ...review, id: 2, pro_comment: null }] });
  await press('Show recent reviews');
  expect(readTexts()).toEqual(expect.arrayContaining(['4.3/5', 'Cleaning', 'On time']));
  await press('Hide reviews');
  expect(screen.queryByText('On time')).toBeNull();
});

it('opens the request after a change of pro, unless the customer keeps the pro', async () => {
  marketplace.mockResponse(FIND_NEW_PRO, { body: { data: haircutPotential } });
  const nextOrderKey = createBookingNextOrderIdQueryKey('potential_haircut', 'potential');
  queryClient.setQueryData(nextOrderKey, { public_id: 'order_cleaning' });
  await open();
  await press('Change cleaner');
  await press('Cancel');
  await confirmChange();
  const params = { bookingId: 'potential_haircut', bookingType: 'potential' };
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'BookingShow', params }));
  expect(queryClient.getQueryData(nextOrderKey)).toBeUndefined();
  expect(requestsOf(FIND_NEW_PRO).map(({ body }) => body)).toEqual([
    { cancellation_reason: 'wants_other_pro' },
  ]);
});

it('shows the error if the change of pro fails, and allows a retry', async () => {
  marketplace.mockResponse(FIND_NEW_PRO, { status: 500, body: { error: 'Out of order' } });
  await open();
  await confirmChange();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
  await confirmChange();
  await waitFor(() => expect(requestsOf(FIND_NEW_PRO)).toHaveLength(2));
});

const nanny: Partial<OrderRecord> = { universe: 'childcare', prestations: [['recurring_childcare']] };

it('describes the nanny of regular childcare, whom the family can change', async () => {
  await open({}, nanny);
  expect(readTexts()).toEqual(['Fatou', 'Nanny', 'See profile', 'Send message', 'Change nanny']);
  await press('Change nanny');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeVisible();
});

const conversation = { screen: 'BookingMessages', bookingId: 'order_cleaning', bookingType: 'order' };

it.each([
  ['Contact Fatou', {}, 'BookingShow', conversation],
  ['Send message', nanny, 'BookingShow', conversation],
  ['See profile', nanny, 'BookingProDetails', { orderId: 'order_cleaning' }],
])('"%s" opens the pro of this booking', async (button, booking, name, params) => {
  await open({}, booking);
  await press(button);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params });
});
