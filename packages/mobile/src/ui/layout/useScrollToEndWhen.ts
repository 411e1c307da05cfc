import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Returns a ref for a scroll view, which scrolls to its end each time a new message is shown there. */
export const useScrollToEndWhen = (message: string) => {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (message) scrollView.current?.scrollToEnd();
  }, [message]);
  return scrollView;
};
