import { useIsFocused } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';
import { queryClient } from '@/data/queries/queryClient';

const TIMEOUT_MS = 1000;

const INITIAL_FETCHES = { predicate: ({ state }: Query) => state.data === undefined };

type Top = { isSignedIn: boolean; areNewsAwaited: boolean };

/**
 * True once what is at the top of the screen has arrived, or takes too long: what comes below it then stays in its
 * place while a customer reaches for it. Whoever has signed in meanwhile comes back to a new top.
 */
export const useIsTopLoaded = ({ isSignedIn, areNewsAwaited }: Top) => {
  const isFocused = useIsFocused();
  const [isLoaded, setIsLoaded] = useState(false);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);

  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    if (isSignedIn) setIsLoaded(false);
  }

  const isWaiting = isFocused && !isLoaded;
  useEffect(() => {
    if (!isWaiting || areNewsAwaited) return;
    const checkFetches = () => {
      if (queryClient.isFetching(INITIAL_FETCHES) === 0) startTransition(() => setIsLoaded(true));
    };
    checkFetches();
    // Not followed any longer than that: other screens ask for much that is none of home's business.
    return queryClient.getQueryCache().subscribe(checkFetches);
  }, [isWaiting, areNewsAwaited]);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLoaded(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isLoaded;
};
