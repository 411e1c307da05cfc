import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ANNOUNCEMENT_DELAY_MS } from '@/ui/alerts/useAnnouncement';
import { FormErrors } from './FormErrors';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('lets screen readers read the same error again when the next attempt fails at once, but not when it re-renders', async () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const countAnnouncements = async () => {
    announce.mockClear();
    await act(() => jest.advanceTimersByTime(ANNOUNCEMENT_DELAY_MS));
    return announce.mock.calls.length;
  };
  await render(<FormErrors errors={['Offline']} />);
  expect(await countAnnouncements()).toBe(1);
  await screen.rerender(<FormErrors errors={['Offline']} />);
  expect(await countAnnouncements()).toBe(0);
  await screen.rerender(<FormErrors errors={[]} />);
  await screen.rerender(<FormErrors errors={['Offline']} />);
  expect(await countAnnouncements()).toBe(1);
});
