import { useCallback, useLayoutEffect, useRef } from 'react';

/** Stays the same function while it does what the last render says: what it is given to need not be drawn again. */
export const useLatestCallback = <Args extends unknown[]>(callback?: (...args: Args) => void) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
};
