/*
 * Makes sure that the customer can leave the celebration even if there is no booking to show, both
 * during loading and after an error.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { CelebrationOrder } from './CelebrationOrder';

const ORDER = 'GET /customer/orders/:id';

beforeEach(openPhone);
afterEach(closePhone);

// Each row has a state, a function that causes it and one that waits for it. The promise in the
// first row never settles, so the screen stays in its loading state for the whole test.
it.each<[string, () => void, () => Promise<unknown>]>([
  [
    'is loading',
    () => marketplace.injectFault(ORDER, { until: new Promise(() => {}) }),
    () => screen.findByLabelText('Loading... '),
  ],
  [
    'can’t be loaded',
    () => marketplace.mockResponse(ORDER, { status: 404, body: { error: 'Unknown' } }),
    () => screen.findByRole('alert'),
  ],
])('can be closed if the booking %s', async (_, prepare, waitForState) => {
  // The fault must be in place before the screen asks for the order.
  prepare();
  await openMainStack(store, { CelebrationOrder });
  const params = { bookingId: 'order_1', bookingType: 'order' as const };
  await act(() => navigationRef.navigate('MainStack', { screen: 'CelebrationOrder', params }));
  await waitForState();
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Closing leads to the home screen, as there is no loaded booking to open.
  expect(screen.getByText('Home')).toBeVisible();
});
