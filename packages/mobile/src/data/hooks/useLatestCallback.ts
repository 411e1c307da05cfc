import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that never changes, but calls the callback of the last render. It avoids re-renders of memoized
 * children.
 */
export const useLatestCallback = <Args extends unknown[]>(callback?: (...args: Args) => void) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
};
