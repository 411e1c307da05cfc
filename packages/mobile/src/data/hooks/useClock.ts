import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useEffect, useState } from 'react';

/** The current time, updated at the given interval. */
export const useClock = (intervalMs: number) => {
  const [now, setNow] = useState(localDateTime);
  useEffect(() => {
    const clock = setInterval(() => setNow(localDateTime()), intervalMs);
    return () => clearInterval(clock);
  }, [intervalMs]);
  return now;
};
