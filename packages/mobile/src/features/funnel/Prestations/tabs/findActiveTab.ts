import type { NativeScrollEvent } from 'react-native';

const BOTTOM_TOLERANCE = 20;

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

const isCloseToBottom = ({ contentOffset, contentSize, layoutMeasurement }: Scroll) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - BOTTOM_TOLERANCE;

/**
 * Finds the last section that has reached the tab headers. At the end of the list, that is always the last section,
 * even if it is too short to reach the headers.
 */
export const findActiveTab = (
  scroll: Scroll,
  sectionsPositions: Map<number, number>,
  tabHeadersHeight: number,
) => {
  const tops = [...sectionsPositions.values()];
  const reached = isCloseToBottom(scroll)
    ? tops
    : tops.filter((top) => top - tabHeadersHeight <= scroll.contentOffset.y);
  return Math.max(0, reached.length - 1);
};
