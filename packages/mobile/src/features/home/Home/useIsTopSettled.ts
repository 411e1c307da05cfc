import { useIsFocused } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';
import { queryClient } from '@/data/queries/queryClient';

const PATIENCE_MS = 1000;

const FIRST_ANSWERS = { predicate: ({ state }: Query) => state.data === undefined };

type Top = { isSignedIn: boolean; areNewsAwaited: boolean };

/**
 * True once what is at the top of the screen has arrived, or takes too long: what comes below it then stays in its
 * place while a customer reaches for it. Whoever has signed in meanwhile comes back to a new top.
 */
export const useIsTopSettled = ({ isSignedIn, areNewsAwaited }: Top) => {
  const isFocused = useIsFocused();
  const [isSettled, setIsSettled] = useState(false);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);

  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    if (isSignedIn) setIsSettled(false);
  }

  const isWaiting = isFocused && !isSettled;
  useEffect(() => {
    if (!isWaiting || areNewsAwaited) return;
    const settle = () => {
      if (queryClient.isFetching(FIRST_ANSWERS) === 0) startTransition(() => setIsSettled(true));
    };
    settle();
    // Not followed any longer than that: other screens ask for much that is none of home's business.
    return queryClient.getQueryCache().subscribe(settle);
  }, [isWaiting, areNewsAwaited]);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isSettled;
};
