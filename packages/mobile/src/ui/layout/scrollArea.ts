import type { ScrollViewInstance, ViewInstance } from 'react-native';

const isScrollView = (element: object): element is ScrollViewInstance => 'getScrollResponder' in element;

/** The nearest one: a screen can contain a dialog, which has its own. */
export const findScrollView = (view: ViewInstance) => {
  let element = view.parentElement;
  while (element && !isScrollView(element)) element = element.parentElement;
  return element;
};

/** A part of the scrolled content, in points from its top. */
export type ScrollArea = { top: number; bottom: number };

/** Shown above and below the area, such as the frame of a text field. */
const MARGIN = 15;

export const measureArea = (
  view: ScrollViewInstance,
  first: ViewInstance,
  last: ViewInstance = first,
): ScrollArea => {
  const contentTop = view.getBoundingClientRect().top - view.scrollTop;
  return {
    top: first.getBoundingClientRect().top - contentTop,
    bottom: last.getBoundingClientRect().bottom - contentTop,
  };
};

export const isInSight = (view: ScrollViewInstance, { top, bottom }: ScrollArea) =>
  top >= view.scrollTop && bottom <= view.scrollTop + view.clientHeight;

/** Scrolls down to the end of the area. If it is higher than the view, only its beginning is shown. */
export const scrollToArea = (view: ScrollViewInstance, { top, bottom }: ScrollArea) => {
  const y = Math.min(top - MARGIN, bottom + MARGIN - view.clientHeight);
  if (y > view.scrollTop) view.scrollTo({ y, animated: true });
};

/** Scrolls up or down, only as far as necessary. */
export const scrollIntoView = (view: ScrollViewInstance, area: ScrollArea) => {
  if (area.top < view.scrollTop) view.scrollTo({ y: Math.max(0, area.top - MARGIN), animated: true });
  else scrollToArea(view, area);
};
