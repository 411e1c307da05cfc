import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { findScrollView, measureArea, scrollToArea } from './scrollArea';

/**
 * Returns a ref for the view in which the customer makes a choice, such as a long list. After each choice, scrolls down to
 * what follows the view, unless it is in sight already.
 */
export const useShowNextStep = (choice?: string) => {
  const view = useRef<ViewInstance>(null);
  const lastChoice = useRef(choice);
  useEffect(() => {
    if (choice === lastChoice.current) return;
    lastChoice.current = choice;
    const scrollView = view.current && findScrollView(view.current);
    if (!choice || !view.current || !scrollView) return;
    const { bottom: top } = measureArea(scrollView, view.current);
    // In browsers, a picker that closes now gives the focus back to its field, which would stop the animation.
    requestAnimationFrame(() => scrollToArea(scrollView, { top, bottom: scrollView.scrollHeight }));
  }, [choice]);
  return view;
};
