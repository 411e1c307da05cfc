import { act, screen } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { openMainStack } from '../../../../jest/openMainStack';
import { CAMILLE } from '../../../../jest/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '../../../../jest/phone';
import { Home } from './Home';

beforeEach(openPhone);
afterEach(closePhone);

it('shows whoever signs in what waits for them first, then what is below it', async () => {
  await openMainStack(store, { Home });
  await screen.findByText('You can trust us');

  let answer = () => {};
  const until = new Promise<void>((resolve) => {
    answer = resolve;
  });
  marketplace.disturb('GET /customer/bookings/next', { until });
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  expect(screen.queryByText('You can trust us')).toBeNull();
  answer();
  await screen.findByText('You can trust us');
  await screen.findByText('Next session');
});
