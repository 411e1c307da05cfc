import type { NativeScrollEvent } from 'react-native';

const NEARLY_AT_BOTTOM = 20;

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

const isCloseToBottom = ({ contentOffset, contentSize, layoutMeasurement }: Scroll) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - NEARLY_AT_BOTTOM;

/** The section that has come up to the headers. The last one may be too short to get there. */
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
