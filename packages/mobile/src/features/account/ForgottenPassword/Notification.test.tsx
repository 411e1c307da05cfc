import { fireEvent, render, screen } from '@testing-library/react-native';
import { Notification } from './Notification';

it('shows the same failure again after the first was tapped away', async () => {
  await render(<Notification message={['Try again later']} />);
  await fireEvent.press(screen.getByRole('alert'));
  expect(screen.queryByText('Try again later')).toBeNull();
  await screen.rerender(<Notification message={['Try again later']} />);
  expect(screen.getByText('Try again later')).toBeVisible();
});
