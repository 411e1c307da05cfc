import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { findActiveTab } from './findActiveTab';

export const SCROLL_EVENT_THROTTLE = 400;
/** After this long without a word the scrolling has ended, also where no event says so. */
const QUIET_MS = SCROLL_EVENT_THROTTLE + 100;

/** Highlights the section in sight, and scrolls to the one whose tab is pressed. */
export const useScrollSpy = (initialIndex: number) => {
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const scrollView = useRef<ScrollViewInstance>(null);
  const tabHeadersHeight = useRef(0);
  const sectionsPositions = useRef(new Map<number, number>());
  /** The tab that was pressed keeps its highlight while the list runs past the others. */
  const pressed = useRef<{ index: number; end: ReturnType<typeof setTimeout> }>(undefined);

  const endTabScroll = useCallback(() => {
    clearTimeout(pressed.current?.end);
    pressed.current = undefined;
  }, []);

  const holdTab = useCallback(
    (index: number) => {
      endTabScroll();
      pressed.current = { index, end: setTimeout(endTabScroll, QUIET_MS) };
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
      holdTab(index);
      scrollTo(index);
    },
    [holdTab, scrollTo],
  );

  /** Rows that are drawn late push the sections below them further down. */
  const onSectionLayout = useCallback(
    (index: number, top: number) => {
      sectionsPositions.current.set(index, top);
      if (pressed.current?.index === index) scrollTo(index);
    },
    [scrollTo],
  );

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (pressed.current) return holdTab(pressed.current.index);
      setActiveIndex(findActiveTab(nativeEvent, sectionsPositions.current, tabHeadersHeight.current));
    },
    [holdTab],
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
