import type { ScrollViewInstance, ViewInstance } from 'react-native';

const isScrollView = (element: object): element is ScrollViewInstance => 'getScrollResponder' in element;

/** The nearest one: a screen can contain a dialog, which has its own. */
export const findScrollView = (view: ViewInstance) => {
  let element = view.parentElement;
  while (element && !isScrollView(element)) element = element.parentElement;
  return element;
};
