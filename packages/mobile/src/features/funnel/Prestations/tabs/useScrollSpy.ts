import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { findActiveTab } from './findActiveTab';

const SCROLL_EVENT_THROTTLE = 400;
/** If no scroll event comes for this long, the scrolling has ended. Not every platform sends an event for the end. */
const SCROLL_END_DELAY_MS = SCROLL_EVENT_THROTTLE + 100;

/** Highlights the tab of the visible section, and scrolls to a section when its tab is pressed. */
export const useScrollSpy = (initialIndex: number) => {
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const scrollView = useRef<ScrollViewInstance>(null);
  const tabHeadersHeight = useRef(0);
  const sectionsPositions = useRef(new Map<number, number>());
  /** The pressed tab stays highlighted while the list scrolls past other sections. */
  const pressed = useRef<{ index: number; end: ReturnType<typeof setTimeout> }>(undefined);

  const endTabScroll = useCallback(() => {
    clearTimeout(pressed.current?.end);
    pressed.current = undefined;
  }, []);

  const keepTabActive = useCallback(
    (index: number) => {
      endTabScroll();
      pressed.current = { index, end: setTimeout(endTabScroll, SCROLL_END_DELAY_MS) };
    },
    [endTabScroll],
  );

  const scrollTo = useCallback((index: number) => {
    const top = sectionsPositions.current.get(index) ?? 0;
    scrollView.current?.scrollTo({ y: top - tabHeadersHeight.current, animated: true });
  }, []);

  const onSectionChange = useCallback(
    (index: number) => {
      if (!scrollView.current) return;
      setActiveIndex(index);
      keepTabActive(index);
      scrollTo(index);
    },
    [keepTabActive, scrollTo],
  );

  /** Rows that render late move the sections below them: scroll to the new position. */
  const onSectionLayout = useCallback(
    (index: number, top: number) => {
      sectionsPositions.current.set(index, top);
      if (pressed.current?.index === index) scrollTo(index);
    },
    [scrollTo],
  );

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (pressed.current) return keepTabActive(pressed.current.index);
      setActiveIndex(findActiveTab(nativeEvent, sectionsPositions.current, tabHeadersHeight.current));
    },
    [keepTabActive],
  );

  return {
    activeIndex,
    onSectionChange,
    onSectionLayout,
    tabHeadersHeight,
    scroll: {
      ref: scrollView,
      onScroll,
      onScrollBeginDrag: endTabScroll,
      onMomentumScrollEnd: endTabScroll,
      scrollEventThrottle: SCROLL_EVENT_THROTTLE,
    },
  };
};
