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

/** Height of the collapsed basket, which covers the bottom of the step. */
export const useCollapsedHeight = () =>
  BASKET_PREVIEW_HANDLE_HEIGHT + BASKET_PREVIEW_HEIGHT + useBottomMargin();
