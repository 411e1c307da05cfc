import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Button, Text } from 'react-native';
import { NativeModal } from '@/ui/modals/NativeModal';
import { TOAST_FADE_DURATION_MS, TOAST_SHOWN_DURATION_MS } from './Toast';
import { ToastContextProvider } from './ToastContextProvider';
import { PAGE_TRANSITION_ANIMATION_MS, useToast } from './useToast';

setI18nConfig({ translations: mobile, locale: 'en' });

function Screen() {
  const { addToast } = useToast();
  const add = (content: string, delay?: number) => () => addToast({ type: 'success', content, delay });
  return (
    <>
      <Button title="save" onPress={add('Saved')} />
      <Button title="leave" onPress={add('Left', PAGE_TRANSITION_ANIMATION_MS)} />
    </>
  );
}

const advanceTime = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(async () => {
  jest.useFakeTimers();
  await render(<Screen />, { wrapper: ToastContextProvider });
});
afterEach(() => jest.useRealTimers());

it('shows each toast for its full time, even if another one disappears first', async () => {
  await fireEvent.press(screen.getByText('leave'));
  await fireEvent.press(screen.getByText('save'));
  await advanceTime(TOAST_SHOWN_DURATION_MS + TOAST_FADE_DURATION_MS - 1);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await advanceTime(1);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByText('Left')).toBeOnTheScreen();
  await advanceTime(PAGE_TRANSITION_ANIMATION_MS);
  expect(screen.queryByText('Left')).toBeNull();
});

it('hides a toast as soon as it is closed', async () => {
  await fireEvent.press(screen.getByText('save'));
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Saved')).toBeNull();
});

const setDialog = (isOpen: boolean) =>
  screen.rerender(
    <>
      <Screen />
      <NativeModal isOpen={isOpen}>
        <Text>A question</Text>
      </NativeModal>
    </>,
  );

it.each([
  ['before it appears', 0],
  ['while it is shown', TOAST_SHOWN_DURATION_MS - 1],
])('can be read for its full time after a dialog that covered it %s', async (_, shownBefore) => {
  await fireEvent.press(screen.getByText('save'));
  await advanceTime(shownBefore);
  await setDialog(true);
  await advanceTime(10 * TOAST_SHOWN_DURATION_MS);
  expect(screen.queryByText('Saved')).toBeNull();

  await setDialog(false);
  await advanceTime(TOAST_SHOWN_DURATION_MS);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await advanceTime(TOAST_FADE_DURATION_MS);
  expect(screen.queryByText('Saved')).toBeNull();
});
