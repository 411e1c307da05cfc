import { fireEvent, screen, waitFor } from '@testing-library/react-native';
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

it('says on the home screen that the account was deleted', async () => {
  await openMainStack(store, { AccountDeleteConfirmation });
  await fireEvent.press(screen.getByRole('button', { name: 'Delete permanently' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await screen.findByText('Your account has been deleted.');
  expect(screen.getByText('Home')).toBeVisible();
});
