import { act, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { AccessibilityInfo } from 'react-native';
import { ANNOUNCEMENT_DELAY_MS } from '@/ui/alerts/useAnnouncement';
import { FeesAlert } from './FeesAlert';

const MINUTE_MS = 60_000;

afterEach(() => jest.useRealTimers());

it('lets screen readers read a fee once, although the time left changes every minute', async () => {
  jest.useFakeTimers({ now: new Date('2026-07-06T08:00:00Z') });
  setI18nConfig({ translations: mobile, locale: 'en' });
  const info = {
    public_id: 'order_1',
    appointment: '2026-07-06T12:00:00Z',
    cancellable: true,
    fees: [
      { until: '2026-07-06T08:05:00Z', amount: 1000 },
      { until: '2026-07-06T12:00:00Z', amount: 2000 },
    ],
  };
  await render(<FeesAlert orderCancellationInfo={info} isForAll={false} />);
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  await wait(3 * MINUTE_MS);
  expect(screen.getByText(/03:57/)).toBeVisible();
  await wait(3 * MINUTE_MS);
  await wait(ANNOUNCEMENT_DELAY_MS);

  const announced = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  expect(announced.map(([text]) => /€\d+/.exec(text)?.[0])).toEqual(['€10', '€20']);
});

it('does not say that a session is still to come after its start', async () => {
  jest.useFakeTimers({ now: new Date('2026-07-06T11:59:00Z') });
  setI18nConfig({ translations: mobile, locale: 'en' });
  const info = {
    public_id: 'order_1',
    appointment: '2026-07-06T12:00:00Z',
    cancellable: true,
    fees: [{ until: '2026-07-06T14:00:00Z', amount: 4000 }],
  };
  await render(<FeesAlert orderCancellationInfo={info} isForAll={false} />);
  expect(screen.getByText(/^This session is in 00:01/)).toBeVisible();
  await act(() => jest.advanceTimersByTime(MINUTE_MS));
  expect(screen.getByText(/^The start time of your session has passed, .* fee of €40/)).toBeVisible();
});
