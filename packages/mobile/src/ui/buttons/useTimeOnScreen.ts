import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Times of `performance.now()`. */
export type TimeOnScreen = { since: number; until: number; loadedAt: number };

/**
 * Remembers since when the customer can see and press a button: since it was rendered or enabled, since it has finished
 * loading, or since its screen came back to the front. `until` is when the button disappeared from a screen that stayed
 * in front.
 */
export const useTimeOnScreen = ({ isEnabled, isLoading }: { isEnabled: boolean; isLoading: boolean }) => {
  const navigation = use(NavigationContext);
  const time = useRef<TimeOnScreen>({
    since: Number.POSITIVE_INFINITY,
    until: Number.NEGATIVE_INFINITY,
    loadedAt: Number.NEGATIVE_INFINITY,
  });

  useEffect(() => {
    if (!isEnabled || isLoading) return;
    const start = () => {
      time.current.since = performance.now();
    };
    start();
    return navigation?.addListener('focus', start);
  }, [isEnabled, isLoading, navigation]);

  useEffect(() => {
    const { current } = time;
    if (!isLoading) return;
    return () => {
      current.loadedAt = performance.now();
    };
  }, [isLoading]);

  useEffect(() => {
    const { current } = time;
    return () => {
      if (navigation?.isFocused() ?? true) current.until = performance.now();
    };
  }, [navigation]);

  return time;
};
