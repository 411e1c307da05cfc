import { useIsFetching } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';

const PATIENCE_MS = 1000;

/**
 * True once what is at the top of the screen has arrived, or takes too long: what comes below it then stays in its
 * place while a customer reaches for it.
 */
export const useIsTopSettled = (areNewsAwaited: boolean) => {
  const firstAnswers = useIsFetching({ predicate: ({ state }) => state.data === undefined });
  const isAwaited = areNewsAwaited || firstAnswers > 0;
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    if (!isAwaited) startTransition(() => setIsSettled(true));
  }, [isAwaited]);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return isSettled;
};
