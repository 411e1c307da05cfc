import { useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { ScrollToTopContext } from './useScrollToTopWhen';

/** A scroll view that what stands at its top can bring back into sight. */
export function ScrollToTopView(props: ScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0 }), []);
  return (
    <ScrollToTopContext value={scrollToTop}>
      <ScrollView ref={scrollView} {...props} />
    </ScrollToTopContext>
  );
}
