import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ApiError } from '@/data/http/ApiError';
import { Alert } from './Alert';
import { getAlertLines } from './getAlertLines';

const refusal = (errors: ApiError['errors']) => new ApiError('Refused', 422, errors, null);

it.each([
  ['a text', 'Saved', ['Saved']],
  ['a list', ['One', 'Two'], ['One', 'Two']],
  ['the same text twice', ['One', 'One'], ['One']],
  ['a refusal', refusal(['Too short']), ['Too short']],
  [
    'a refusal by field',
    refusal({ email: ['Taken', 'Too long'], card: { number: 'Wrong' } }),
    ['Taken', 'Too long', 'Wrong'],
  ],
  ['the texts by field alone', { email: ['Taken'], phone: 'Too short' }, ['Taken', 'Too short']],
  ['a refusal without texts', refusal({}), ['Refused']],
  ['another failure', new Error('Offline'), ['Offline']],
  ['nothing', undefined, []],
])('reads the lines of %s', (_, content, lines) => {
  expect(getAlertLines(content)).toEqual(lines);
});

it('stays closed once its close button is pressed', async () => {
  const onClose = jest.fn();
  await render(<Alert type="info" content="Hello" isClosable onClose={onClose} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(onClose).toHaveBeenCalledTimes(1);
  await screen.rerender(<Alert type="info" content="Hello again" isClosable onClose={onClose} />);
  expect(screen.queryByText('Hello again')).toBeNull();
});

it('keeps a link that it holds within reach of screen readers', async () => {
  await render(<Alert type="success" content={<Text role="link">How?</Text>} testID="alert" />);
  expect(screen.getByTestId('alert').props.accessible).toBe(false);
});
