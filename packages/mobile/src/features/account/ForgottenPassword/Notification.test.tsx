import { fireEvent, render, screen } from '@testing-library/react-native';
import { Notification } from './Notification';

it('shows an identical error again after the first one was dismissed', async () => {
  await render(<Notification message={['Try again later']} />);
  await fireEvent.press(screen.getByRole('alert'));
  expect(screen.queryByText('Try again later')).toBeNull();
  await screen.rerender(<Notification message={['Try again later']} />);
  expect(screen.getByText('Try again later')).toBeVisible();
});
