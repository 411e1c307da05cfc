import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

const KEYBOARD_OPENING_TIME = 250;

/** Waits until the keyboard is open: before that, the fields behind it can't be scrolled into view. */
export const scrollToEnd = (scrollView: RefObject<ScrollViewInstance | null>) => {
  setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), KEYBOARD_OPENING_TIME);
};
