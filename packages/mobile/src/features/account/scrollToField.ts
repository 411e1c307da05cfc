import type { RefObject } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { KEYBOARD_OPENING_TIME } from './scrollToEnd';

/** Scrolls the field to the top, so that its suggestions fit between the field and the keyboard. */
export const scrollToField = (
  scrollView: RefObject<ScrollViewInstance | null>,
  field: RefObject<ViewInstance | null>,
) => {
  setTimeout(() => {
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    field.current?.measureLayout(content, (_left, top) => scrollView.current?.scrollTo({ y: top }));
  }, KEYBOARD_OPENING_TIME);
};
