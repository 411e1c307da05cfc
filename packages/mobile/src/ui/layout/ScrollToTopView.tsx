import { useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { ScrollToTopContext } from './useScrollToTopWhen';

/** A scroll view that its children can scroll to the top with `useScrollToTopWhen`. */
export function ScrollToTopView(props: ScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0 }), []);
  return (
    <ScrollToTopContext value={scrollToTop}>
      <ScrollView ref={scrollView} {...props} />
    </ScrollToTopContext>
  );
}
