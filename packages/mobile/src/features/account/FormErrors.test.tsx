import { act, render, screen } from '@testing-library/react-native';
import { FormErrors } from './FormErrors';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('stays for the length of a double tap, so that the button below does not move', async () => {
  await render(<FormErrors errors={['Wrong password']} />);
  await screen.rerender(<FormErrors errors={[]} />);
  await act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText('Wrong password')).toBeVisible();
  await act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByRole('alert')).toBeNull();
});
