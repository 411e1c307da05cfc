import { useMemo } from 'react';

const THROTTLE_MS = 500;

/** Calls `onPress` at most once every half second, so that a double tap does not pay or book twice. */
export const useOnClickThrottled = <Args extends unknown[]>(onPress?: (...args: Args) => void) =>
  useMemo(() => {
    let lastRun = Number.NEGATIVE_INFINITY;
    return (...args: Args) => {
      // Monotonic: the system clock can be set back.
      const now = performance.now();
      if (now - lastRun < THROTTLE_MS) return;
      lastRun = now;
      onPress?.(...args);
    };
  }, [onPress]);
