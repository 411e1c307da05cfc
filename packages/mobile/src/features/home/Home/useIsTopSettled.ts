import { useIsFocused } from '@react-navigation/native';
import { type Query, useIsFetching } from '@tanstack/react-query';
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
  const firstAnswers = useIsFetching(FIRST_ANSWERS);
  const [isSettled, setIsSettled] = useState(false);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);

  if (wasSignedIn !== isSignedIn) {
    setWasSignedIn(isSignedIn);
    if (isSignedIn) setIsSettled(false);
  }

  const isWaiting = isFocused && !isSettled;
  useEffect(() => {
    // The sections above have only just asked: the count of this drawing does not know it yet.
    const isAwaited = areNewsAwaited || firstAnswers > 0 || queryClient.isFetching(FIRST_ANSWERS) > 0;
    if (isWaiting && !isAwaited) startTransition(() => setIsSettled(true));
  }, [isWaiting, areNewsAwaited, firstAnswers]);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isSettled;
};
