import { act, screen } from '@testing-library/react-native';
import type { OrderProAccount } from '@tolvik/common/pros/types';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { readTexts } from '@/testing/readTexts';
import { BookingProDetails } from './BookingProDetails';

const yasmine: OrderProAccount = {
  first_name: 'Yasmine',
  gender: 'woman',
  universe_title: 'Nanny',
  distance_km: 2.5,
  age: 26,
  intro: 'I love stories',
  languages: [{ name: 'French' }, { fr: 'English' }],
};

beforeEach(openPhone);
afterEach(closePhone);

it.each<[string, Partial<OrderProAccount>, string[], isRecommended: boolean]>([
  [
    'a pro with a complete profile',
    {},
    ['📍 2.5km from your home', '🎂 26 years old', '💬 French', '💬 English', 'Super nanny'],
    true,
  ],
  [
    'a pro with an incomplete profile',
    { gender: 'man', age: 0, intro: '', languages: [] },
    ['📍 2.5km from your home', 'His guarantees'],
    false,
  ],
])('shows %s', async (_, fields, expected, isRecommended) => {
  marketplace.mockResponse('GET /customer/orders/:id/pro_account', {
    body: { data: { ...yasmine, ...fields } },
  });
  await openMainStack(store, { BookingProDetails, BookingShow: 'The booking' });
  const params = { orderId: 'order_1' };
  await act(() => navigationRef.navigate('MainStack', { screen: 'BookingProDetails', params }));
  await screen.findByText('About');
  const texts = readTexts();
  expect(texts.slice(texts.indexOf('About') + 1).slice(0, expected.length)).toEqual(expected);
  expect(texts.includes('Recommended')).toBe(isRecommended);
});
