import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Keyboard, type ScrollViewInstance, TextInput, type ViewInstance } from 'react-native';
import { measureArea, type ScrollArea, scrollToArea } from './scrollArea';

const scrollViews = new Set<unknown>();

/** The nearest one: a screen can contain a dialog, which has its own. */
const findScrollView = (field: ViewInstance) => {
  let element = field.parentElement;
  while (element && !scrollViews.has(element)) element = element.parentElement;
  return element;
};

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
    const view = scrollView.current;
    scrollViews.add(view);
    // Not earlier: iOS can't scroll to the end of the content before the keyboard is open.
    const subscription = Keyboard.addListener('keyboardDidShow', () => showFocusedField());
    return () => {
      scrollViews.delete(view);
      subscription.remove();
    };
  }, [scrollView]);
};
