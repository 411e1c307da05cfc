import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ApiError } from '@/core/http/ApiError';
import { Alert } from './Alert';
import { getAlertLines } from './getAlertLines';

const serverError = (errors: ApiError['errors']) => new ApiError('Refused', 422, errors, null);

it.each([
  ['a text', 'Saved', ['Saved']],
  ['a list', ['One', 'Two'], ['One', 'Two']],
  ['the same text twice', ['One', 'One'], ['One']],
  ['an error of the server', serverError(['Too short']), ['Too short']],
  [
    'an error of the server by field',
    serverError({ email: ['Taken', 'Too long'], card: { number: 'Wrong' } }),
    ['Taken', 'Too long', 'Wrong'],
  ],
  ['texts by field without an error', { email: ['Taken'], phone: 'Too short' }, ['Taken', 'Too short']],
  ['an error of the server without texts', serverError({}), ['Refused']],
  ['another error', new Error('Offline'), ['Offline']],
  ['missing content', undefined, []],
])('finds the lines to show for %s', (_, content, lines) => {
  expect(getAlertLines(content)).toEqual(lines);
});

it('stays closed after a press on its close button, even with new content', async () => {
  const onClose = jest.fn();
  await render(<Alert type="info" content="Hello" isClosable onClose={onClose} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(onClose).toHaveBeenCalledTimes(1);
  await screen.rerender(<Alert type="info" content="Hello again" isClosable onClose={onClose} />);
  expect(screen.queryByText('Hello again')).toBeNull();
});

it('lets screen readers reach a link in its content', async () => {
  await render(<Alert type="success" content={<Text role="link">How?</Text>} testID="alert" />);
  expect(screen.getByTestId('alert').props.accessible).toBe(false);
});
