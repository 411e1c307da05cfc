import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { isQueryError } from '@/data/queries/queryClient';
import { ScrollViewContext } from '@/ui/layout/KeyboardAwareScrollView';
import { findScrollView, isInSight, measureArea, scrollIntoView } from '@/ui/layout/scrollArea';
import { useIsScreenFocused } from '@/ui/modals/useIsScreenFocused';
import { markErrorAsSeen } from './seenErrors';

/** Room above the alert for the close icon of a dialog, which would cover it, and below for the button to try again. */
const SPACE_AROUND = 90;

type ScrollableAlert = {
  content: unknown;
  /** Empty while the alert is hidden. */
  messages: string[];
  shouldScroll: boolean;
};

/**
 * Returns a ref for the alert. If it gets a new message while it is out of sight, the scroll view around it scrolls there.
 * It does not scroll to messages that were there when the screen opened, nor when a part of the screen could not be
 * loaded: the customer may be reading or typing elsewhere.
 */
export const useScrollToAlert = ({ content, messages, shouldScroll }: ScrollableAlert) => {
  const alert = useRef<ViewInstance>(null);
  const shown = useRef<string[]>([]);
  const { hasRendered } = use(ScrollViewContext);
  const isScreenFocused = useIsScreenFocused();

  const show = useEffectEvent((error: unknown) => {
    const isNew = messages.some((message) => !shown.current.includes(message));
    shown.current = messages;
    const scrollView = alert.current && findScrollView(alert.current);
    if (alert.current && scrollView) {
      const { top, bottom } = measureArea(scrollView, alert.current);
      if (shouldScroll && isNew && hasRendered.current && !isQueryError(error))
        // In browsers, a dialog that closes now gives the focus back to its button, which would stop the animation.
        requestAnimationFrame(() =>
          scrollIntoView(scrollView, { top: top - SPACE_AROUND, bottom: bottom + SPACE_AROUND }),
        );
      else if (!isInSight(scrollView, { top, bottom })) return;
    }
    markErrorAsSeen(error);
  });

  const text = messages.join('\n');
  useEffect(() => {
    if (text && isScreenFocused) show(content);
  }, [text, content, isScreenFocused]);
  return alert;
};
