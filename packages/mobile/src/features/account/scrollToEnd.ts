import type { RefObject } from 'react';
import { Keyboard, type ScrollViewInstance } from 'react-native';
import { measureArea, scrollToArea } from '@/ui/layout/scrollArea';
import { getFocusedField } from './getFocusedField';

const KEYBOARD_OPENING_TIME = 250;

/**
 * Waits until the keyboard is open: before that, the fields behind it can't be scrolled into view. With enlarged text,
 * it stops before the focused field would leave the screen.
 */
export const scrollToEnd = (scrollView: RefObject<ScrollViewInstance | null>) => {
  const scroll = () => {
    const view = scrollView.current;
    const field = getFocusedField();
    if (view && field) scrollToArea(view, { ...measureArea(view, field), bottom: view.scrollHeight });
  };
  setTimeout(() => {
    scroll();
    // If the keyboard opens later, the scroll view only scrolls to the focused field. Continue to the end.
    const subscription = Keyboard.addListener('keyboardDidShow', scroll);
    setTimeout(() => subscription.remove(), KEYBOARD_OPENING_TIME);
  }, KEYBOARD_OPENING_TIME);
};
