import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

export const KEYBOARD_OPENING_TIME = 250;

/** Waits for the keyboard to open, because the scroll view can only then scroll past it. */
export const scrollToEnd = (scrollView: RefObject<ScrollViewInstance | null>) => {
  setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), KEYBOARD_OPENING_TIME);
};
