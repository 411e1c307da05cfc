import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';
import { TextButton } from './TextButton';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

const pressAt = async (times: number[]) => {
  let now = 0;
  for (const time of times) {
    jest.advanceTimersByTime(time - now);
    now = time;
    await fireEvent.press(screen.getByRole('button'));
  }
};

it.each([
  [[0, 200], 1],
  [[0, 300, 600], 2],
])('with presses at %j ms, calls onPress %i times', async (times, runs) => {
  const onPress = jest.fn();
  await render(<Button onPress={onPress}>Pay</Button>);
  await pressAt(times);
  jest.runAllTimers();
  expect(onPress).toHaveBeenCalledTimes(runs);
});

it.each([{ isLoading: true }, { isDisabled: true }])('ignores presses with %j', async (props) => {
  const onPress = jest.fn();
  await render(
    <>
      <Button onPress={onPress} {...props}>
        Pay
      </Button>
      <TextButton onPress={onPress} {...props}>
        Later
      </TextButton>
    </>,
  );
  await fireEvent.press(screen.getByText('Pay'));
  await fireEvent.press(screen.getByText('Later'));
  expect(onPress).not.toHaveBeenCalled();
});

it('keeps its width and the focus while loading', async () => {
  await render(<Button isLoading>Pay</Button>);
  expect(screen.getByText('Pay')).toHaveStyle({ color: 'transparent' });
  expect(screen.getByRole('button', { busy: true, disabled: false })).toBeVisible();
});

it('renders a button with an unknown variant', async () => {
  const unknownVariant = { variant: 'tertiary' } as unknown as ButtonProps;
  await render(<Button {...unknownVariant}>Discover</Button>);
  expect(screen.getByText('Discover')).toBeVisible();
});
