import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { AccountDeleteConfirmation } from './AccountDeleteConfirmation';

const WARNING = /^Cancel your upcoming sessions first/;

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('reminds customers of their upcoming sessions, again before they confirm', async () => {
  await openMainStack(store, { AccountDeleteConfirmation });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete permanently' }));
  expect(screen.getAllByText(WARNING)).toHaveLength(2);
});

it('does not mention sessions if there are none', async () => {
  marketplace.state.orders.length = 0;
  marketplace.state.potentials.length = 0;
  await openMainStack(store, { AccountDeleteConfirmation });
  await waitFor(() => expect(screen.queryByText(WARNING)).toBeNull());
});

it.each([
  ['waits', () => {}],
  ['has gone back', () => navigationRef.goBack()],
])('says on the home screen that the account was deleted if the customer %s', async (_, leave) => {
  const respond = marketplace.holdResponse('DELETE /user');
  await openMainStack(store, { AccountDeleteConfirmation });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete permanently' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await act(leave);
  respond();
  await screen.findByText('Your account has been deleted.');
  expect(screen.getByText('Home')).toBeVisible();
});
