import { useMemo } from 'react';

const THROTTLE_MS = 500;

/**
 * Calls the same `onPress` at most once every half second. A new function, such as one created at each render, can run
 * at once. So this does not prevent a second payment: show the button as loading until the first one has ended.
 */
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
