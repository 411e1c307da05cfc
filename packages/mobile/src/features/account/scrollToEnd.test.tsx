import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { type ScrollViewInstance, TextInput, type TextInputInstance } from 'react-native';
import { openKeyboard } from '@/testing/openKeyboard';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { scrollToEnd } from './scrollToEnd';

const placeAt = (top: number, bottom: number) => ({ getBoundingClientRect: () => ({ top, bottom }) });

it('scrolls to the end of the page, even if the keyboard opens late and covers the field', async () => {
  jest.useFakeTimers();
  const scrollView = createRef<ScrollViewInstance>();
  const field = createRef<TextInputInstance>();
  await render(
    <KeyboardAwareScrollView ref={scrollView}>
      <TextInput ref={field} />
    </KeyboardAwareScrollView>,
  );
  const scrollTo = jest.fn();
  const view = { ...placeAt(0, 200), clientHeight: 200, scrollHeight: 500, scrollTop: 0, scrollTo };
  Object.assign(scrollView.current ?? {}, view);
  Object.assign(field.current ?? {}, placeAt(350, 390), { parentElement: scrollView.current });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field.current ?? undefined);

  scrollToEnd(scrollView);
  await act(() => jest.advanceTimersByTime(250));
  await openKeyboard();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 315, animated: true });
});
