import { useIsFocused } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';
import { queryClient } from '@/data/queries/queryClient';

const TIMEOUT_MS = 3000;

const INITIAL_FETCHES = { predicate: ({ state }: Query) => state.data === undefined };

type Top = { isSignedIn: boolean; isNewsLoading: boolean };

/**
 * True once the top of the home screen has loaded, or after a time-out. The sections below are rendered only then, so
 * that they don't move while the customer tries to press them. Reset by a sign-in, which adds content to the top.
 */
export const useIsTopLoaded = ({ isSignedIn, isNewsLoading }: Top) => {
  const isFocused = useIsFocused();
  const [isLoaded, setIsLoaded] = useState(false);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);

  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    if (isSignedIn) setIsLoaded(false);
  }

  const isWaiting = isFocused && !isLoaded;
  useEffect(() => {
    if (!isWaiting || isNewsLoading) return;
    const checkFetches = () => {
      if (queryClient.isFetching(INITIAL_FETCHES) === 0) startTransition(() => setIsLoaded(true));
    };
    checkFetches();
    // Unsubscribes once the top has loaded: later requests belong to other screens.
    return queryClient.getQueryCache().subscribe(({ type }) => {
      // Queries are added during the render of other components, when React forbids state updates.
      if (type === 'updated') checkFetches();
    });
  }, [isWaiting, isNewsLoading]);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLoaded(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isLoaded;
};
