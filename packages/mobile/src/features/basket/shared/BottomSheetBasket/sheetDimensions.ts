import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BASKET_PREVIEW_HANDLE_HEIGHT,
  BASKET_PREVIEW_HEIGHT,
  BASKET_PREVIEW_MIN_BOTTOM_MARGIN,
} from '@/ui/tokens/styles';

/** Radius of the upper corners. A card docked on top of the sheet extends below them by the same height. */
export const BORDER_RADIUS_BOTTOM_SHEET = 30;

/** Space for the phone's home indicator or navigation bar. */
export const useBottomMargin = () => Math.max(useSafeAreaInsets().bottom, BASKET_PREVIEW_MIN_BOTTOM_MARGIN);

/** Height of the collapsed basket, which covers the bottom of the step. It grows with the row that shows the price. */
export const useCollapsedHeight = () => {
  const [rowHeight, setRowHeight] = useState(BASKET_PREVIEW_HEIGHT);
  const measureRow = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // The row has no height while the expanded basket replaces it.
    if (layout.height > 0) setRowHeight(layout.height);
  }, []);
  return { collapsedHeight: BASKET_PREVIEW_HANDLE_HEIGHT + rowHeight + useBottomMargin(), measureRow };
};
