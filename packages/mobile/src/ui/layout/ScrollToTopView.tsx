import { useCallback, useRef } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { ScrollToTopContext } from './useScrollToTopWhen';

/** A scroll view that its children can scroll to the top with `useScrollToTopWhen`. */
export function ScrollToTopView(props: ScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0 }), []);
  return (
    <ScrollToTopContext value={scrollToTop}>
      <KeyboardAwareScrollView {...props} ref={scrollView} />
    </ScrollToTopContext>
  );
}
