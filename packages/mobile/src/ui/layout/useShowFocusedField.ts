import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Keyboard, type ScrollViewInstance, TextInput } from 'react-native';
import { findScrollView } from './findScrollView';
import { measureArea, type ScrollArea, scrollToArea } from './scrollArea';

/** Scrolls to the focused field, or to the suggestions below it, each time the keyboard has opened. */
export const useShowFocusedField = (
  scrollView: RefObject<ScrollViewInstance | null>,
  suggestions?: ScrollArea,
) => {
  const showFocusedField = useEffectEvent(() => {
    const view = scrollView.current;
    const field = TextInput.State.currentlyFocusedInput();
    if (view && field && findScrollView(field) === view)
      scrollToArea(view, suggestions ?? measureArea(view, field));
  });

  useEffect(() => {
    // Not earlier: iOS can't scroll to the end of the content before the keyboard is open.
    const subscription = Keyboard.addListener('keyboardDidShow', () => showFocusedField());
    return () => subscription.remove();
  }, []);
};
