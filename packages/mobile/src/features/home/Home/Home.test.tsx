import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { callsTo, closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { Home } from './Home';

beforeEach(openPhone);
afterEach(closePhone);

it('opens the payment page of the web site when a payment has failed', async () => {
  findBooking(marketplace, 'massage', ['debitFails']);
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { Home });
  await fireEvent.press(await screen.findByRole('button', { name: 'Your payment has failed.' }));
  expect(callsTo('browser')).toEqual(['open']);
});

it('keeps the other notifications on screen during the refetch after a notification was read', async () => {
  await store.dispatch(actions.users.signin(CAMILLE));
  await openMainStack(store, { BookingShow: 'The booking', Home });
  await fireEvent.press(await screen.findByText('So, great session?'));
  await screen.findByText('The booking');

  const respond = marketplace.holdResponse('GET /customer/notifications');
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('So, great session?')).toBeNull());
  screen.getByText(/Another availability/);
  respond();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});
