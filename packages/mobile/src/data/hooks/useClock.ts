import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useEffect, useState } from 'react';

const SECOND_MS = 1000;

/** The current time, updated every second or at the given interval. */
export const useClock = (intervalMs = SECOND_MS) => {
  const [now, setNow] = useState(localDateTime);
  useEffect(() => {
    const clock = setInterval(() => setNow(localDateTime()), intervalMs);
    return () => clearInterval(clock);
  }, [intervalMs]);
  return now;
};
