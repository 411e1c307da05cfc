import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { queryClient } from '@/data/queries/queryClient';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { Alert } from './Alert';
import { isErrorSeen } from './seenErrors';
import { TopErrorAlert } from './TopErrorAlert';
import { ANNOUNCEMENT_DELAY_MS } from './useAnnouncement';

const mockScrollTo = jest.fn();

// Tests have no layout. Here, all alerts are below the edge of the screen.
jest.mock('@/ui/layout/scrollArea', () => ({
  ...jest.requireActual('@/ui/layout/scrollArea'),
  findScrollView: () => ({ scrollTop: 0, clientHeight: 500, scrollTo: mockScrollTo }),
  measureArea: () => ({ top: 900, bottom: 950 }),
}));

const inScrollView = (alert?: ReactElement) => <KeyboardAwareScrollView>{alert}</KeyboardAwareScrollView>;

const waitForFrame = () => act(() => jest.advanceTimersToNextFrame());

beforeEach(() => {
  jest.useFakeTimers();
  mockScrollTo.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  queryClient.clear();
});

it('scrolls to an error and lets screen readers read it: once, but again if the next attempt fails too', async () => {
  const renderErrors = (errors: string[]) => inScrollView(<TopErrorAlert errors={errors} />);
  await render(renderErrors([]));
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

  /** Returns how often the screen scrolls and the screen reader reads. */
  const show = async (...errors: string[]) => {
    mockScrollTo.mockClear();
    announce.mockClear();
    await screen.rerender(renderErrors(errors));
    await act(() => jest.advanceTimersByTime(ANNOUNCEMENT_DELAY_MS));
    return [mockScrollTo.mock.calls.length, announce.mock.calls.length];
  };
  expect(await show('Offline')).toEqual([1, 1]);
  expect(await show('Offline')).toEqual([0, 0]);
  expect(await show('Offline', 'Taken')).toEqual([1, 1]);
  // The customer may be typing further down, and has just corrected one of the errors.
  expect(await show('Taken')).toEqual([0, 1]);

  await screen.rerender(renderErrors([]));
  expect(await show('Taken')).toEqual([1, 1]);
});

it('does not scroll to an error that was there when the screen opened, and does not count it as seen', async () => {
  const error = new Error('Offline');
  await render(inScrollView(<Alert type="error" content={error} />));
  await waitForFrame();
  expect(mockScrollTo).not.toHaveBeenCalled();
  expect(isErrorSeen(error)).toBe(false);
});

it('scrolls to a failed change, but not to other alerts or to data that could not be loaded', async () => {
  const queryFn = () => Promise.reject(new Error('Offline'));
  const loadError = await queryClient
    .fetchQuery({ queryKey: ['news'], queryFn, retry: false })
    .catch((error: Error) => error);
  await render(inScrollView());
  await screen.rerender(inScrollView(<Alert type="error" content={loadError} />));
  await screen.rerender(inScrollView(<Alert key="info" type="info" content="Hello" />));
  await waitForFrame();
  expect(mockScrollTo).not.toHaveBeenCalled();

  const failure = new Error('Offline');
  await screen.rerender(inScrollView(<Alert key="failure" type="error" content={failure} />));
  await waitForFrame();
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
  expect(isErrorSeen(failure)).toBe(true);
});
