import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

export const KEYBOARD_OPENING_TIME = 250;

/** Waits for the keyboard: what it covers can only be scrolled to once it is there. */
export const scrollToEnd = (scrollView: RefObject<ScrollViewInstance | null>) => {
  setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), KEYBOARD_OPENING_TIME);
};
