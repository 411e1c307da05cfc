/*
 * Opens the deletion screen in the main stack and presses its buttons as a customer would. One
 * group checks when the dialog warns of upcoming sessions, the other that a successful deletion is
 * announced on the home screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/data/queries/queryClient';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { AccountDeleteConfirmation } from './AccountDeleteConfirmation';

const WARNING = /^Cancel your upcoming sessions first/;

beforeEach(openCamillesPhone);
afterEach(closePhone);

it.each([
  ['reminds customers of their upcoming sessions before they confirm', true],
  ['does not mention sessions if there are none', false],
])('%s', async (_, hasSessions) => {
  if (!hasSessions) Object.assign(marketplace.state, { orders: [], potentials: [] });
  await openMainStack(store, { AccountDeleteConfirmation });
  // The warning depends on a query. If the dialog opened before the answer, it would be missing
  // even with sessions booked.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText(WARNING)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Delete permanently' }));
  expect(screen.queryAllByText(WARNING)).toHaveLength(hasSessions ? 1 : 0);
});

it.each([
  ['waits', () => {}],
  ['has gone back', () => navigationRef.goBack()],
])('says on the home screen that the account was deleted if the customer %s', async (_, leave) => {
  // Holds the answer back until `respond` is called, so that the customer can leave while the
  // request is under way.
  const respond = marketplace.holdResponse('DELETE /user');
  await openMainStack(store, { AccountDeleteConfirmation });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete permanently' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  // Going back takes the customer off the screen, yet the code waiting for the deletion must still
  // finish.
  await act(leave);
  respond();
  await screen.findByText('Your account has been deleted.');
  expect(screen.getByText('Home')).toBeVisible();
});
