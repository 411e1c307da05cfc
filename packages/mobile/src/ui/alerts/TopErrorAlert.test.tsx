import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, type ScrollViewInstance } from 'react-native';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { TopErrorAlert } from './TopErrorAlert';
import { ANNOUNCEMENT_DELAY_MS } from './useAnnouncement';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('scrolls up to an error and lets screen readers read it: once, but again if the next attempt fails too', async () => {
  const scrollView = createRef<ScrollViewInstance>();
  const renderErrors = (errors: string[]) => (
    <KeyboardAwareScrollView ref={scrollView}>
      <TopErrorAlert errors={errors} />
    </KeyboardAwareScrollView>
  );
  await render(renderErrors([]));
  const scrollTo = jest.fn();
  Object.assign(scrollView.current ?? {}, { scrollTo });
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

  /** Returns how often the screen scrolls and the screen reader reads. */
  const show = async (...errors: string[]) => {
    scrollTo.mockClear();
    announce.mockClear();
    await screen.rerender(renderErrors(errors));
    await act(() => jest.advanceTimersByTime(ANNOUNCEMENT_DELAY_MS));
    return [scrollTo.mock.calls.length, announce.mock.calls.length];
  };
  expect(await show('Offline')).toEqual([1, 1]);
  expect(await show('Offline')).toEqual([0, 0]);
  expect(await show('Offline', 'Taken')).toEqual([1, 1]);
  // The customer may be typing further down, and has just corrected one of the errors.
  expect(await show('Taken')).toEqual([0, 1]);

  await screen.rerender(renderErrors([]));
  expect(await show('Taken')).toEqual([1, 1]);
});
