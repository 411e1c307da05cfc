import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BASKET_PREVIEW_HANDLE_HEIGHT,
  BASKET_PREVIEW_HEIGHT,
  BASKET_PREVIEW_MIN_BOTTOM_MARGIN,
} from '@/ui/tokens/styles';

/** Of the two upper corners. What is docked on the sheet reaches under them. */
export const BORDER_RADIUS_BOTTOM_SHEET = 30;

/** Keeps the basket clear of the phone's own bar. */
export const useBottomMargin = () => Math.max(useSafeAreaInsets().bottom, BASKET_PREVIEW_MIN_BOTTOM_MARGIN);

/** What the closed basket covers of its step. */
export const useCollapsedHeight = () =>
  BASKET_PREVIEW_HANDLE_HEIGHT + BASKET_PREVIEW_HEIGHT + useBottomMargin();
