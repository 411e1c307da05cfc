import { render, screen } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { setAppIconBadge } from '@/integrations/appIcon/appIconBadge';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { MessagesIcon } from './MessagesIcon';

jest.mock('@/integrations/appIcon/appIconBadge', () => ({ setAppIconBadge: jest.fn() }));

const LATEST = 'GET /customer/messages/orders_latest';

beforeEach(openPhone);
afterEach(closePhone);

it('shows the number of unread messages from pros, also on the app icon', async () => {
  const unread = Array.from({ length: 120 }, () => ({ category: 'pro_to_user', user_read: false }));
  const others = [{ category: 'pro_to_user', user_read: true }, { category: 'information' }];
  marketplace.mockResponse(LATEST, { body: [...unread, ...others] });
  await store.dispatch(actions.users.signin(CAMILLE));
  await render(<MessagesIcon />, withProviders(store));
  expect(await screen.findByText('99+')).toBeVisible();
  expect(jest.mocked(setAppIconBadge).mock.calls).toEqual([[0], [120]]);
});

it('fetches no messages before the customer signs in', async () => {
  await render(<MessagesIcon />, withProviders(store));
  expect(screen.getByTestId('messages-icon-data-loaded')).toBeVisible();
  expect(requestsOf('GET /customer/messages/orders_latest')).toHaveLength(0);
});
