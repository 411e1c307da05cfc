import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Scrolls the view that gets this ref to its end when a new message has come up there. */
export const useScrollToEndWhen = (message: string) => {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (message) scrollView.current?.scrollToEnd();
  }, [message]);
  return scrollView;
};
