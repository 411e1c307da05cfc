import { useMemo } from 'react';

const WINDOW_MS = 500;

/** Runs `onPress` at most once in half a second, so that an impatient tap does not pay or book twice. */
export const useOnClickThrottled = <Args extends unknown[]>(onPress?: (...args: Args) => void) =>
  useMemo(() => {
    let lastRun = Number.NEGATIVE_INFINITY;
    return (...args: Args) => {
      // Unlike the time of day, it never goes back.
      const now = performance.now();
      if (now - lastRun < WINDOW_MS) return;
      lastRun = now;
      onPress?.(...args);
    };
  }, [onPress]);
