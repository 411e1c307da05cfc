import { useEffect } from 'react';
import { useIsScreenFocused } from '@/ui/modals/useIsScreenFocused';

const seenErrors = new WeakSet<object>();

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Also marks the texts of the error, because some screens only get these. */
export const markErrorAsSeen = (error: unknown) => {
  if (!isObject(error)) return;
  for (const part of [error, ...Object.values(error)]) if (isObject(part)) seenErrors.add(part);
};

/**
 * Call it where an error is shown, so that no toast repeats it. `Alert` does this for its content: only call it yourself
 * if you show an error in another way.
 */
export const useSeenError = (error: unknown) => {
  const isScreenFocused = useIsScreenFocused();
  useEffect(() => {
    if (isScreenFocused) markErrorAsSeen(error);
  }, [error, isScreenFocused]);
};

export const isErrorSeen = (error: Error & { errors?: unknown }) =>
  seenErrors.has(error) || (isObject(error.errors) && seenErrors.has(error.errors));
