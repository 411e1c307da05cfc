import { act } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ANNOUNCEMENT_DELAY_MS } from '@/ui/alerts/useAnnouncement';

/** What the screen reader says from now on. Needs fake timers. */
export const listen = async () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  announce.mockClear();
  await act(() => jest.advanceTimersByTime(ANNOUNCEMENT_DELAY_MS));
  return announce.mock.calls.map(([message]) => message);
};
