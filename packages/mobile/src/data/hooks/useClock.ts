import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const SECOND_MS = 1000;

/** The current time, updated every second or at the given interval, and when the customer returns to the app. */
export const useClock = (intervalMs = SECOND_MS) => {
  const [now, setNow] = useState(localDateTime);
  useEffect(() => {
    const update = () => setNow(localDateTime());
    const clock = setInterval(update, intervalMs);
    // While an Android phone sleeps, the interval stands still.
    const subscription = AppState.addEventListener('change', update);
    return () => {
      clearInterval(clock);
      subscription.remove();
    };
  }, [intervalMs]);
  return now;
};
