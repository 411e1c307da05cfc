import type BottomSheet from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { trackOpenBasket } from '@/integrations/tracking/events/funnel';
import { onBackButton } from '@/navigation/backButton';
import { useMainStackRoute } from '@/navigation/hooks';

export const COLLAPSED = 0;
const EXPANDED = 1;

/**
 * Opens and closes the basket sheet. Calls `onCoveredChange` when the expanded sheet starts
 * or stops covering the step.
 */
export const useBasketSheet = (onCoveredChange: (isCovered: boolean) => void) => {
  const universeReference = useAppSelector(getCurrentUniverse)?.reference;
  const currentScreen = useMainStackRoute().name;
  const sheet = useRef<BottomSheet>(null);
  const [isExpanded, setIsExpanded] = useState(false);

  const handleSheetChange = (index: number) => {
    if (index === EXPANDED) trackOpenBasket({ currentScreen, universeReference });
    setIsExpanded(index === EXPANDED);
  };

  const expand = useCallback(() => sheet.current?.snapToIndex(EXPANDED), []);
  const collapse = useCallback(() => sheet.current?.snapToIndex(COLLAPSED), []);

  useEffect(() => {
    if (!isExpanded) return;
    onCoveredChange(true);
    return () => onCoveredChange(false);
  }, [isExpanded, onCoveredChange]);

  // Android's back button collapses the basket first, and leaves the step at the next press.
  useFocusEffect(
    useCallback(() => {
      if (!isExpanded) return;
      return onBackButton(() => {
        collapse();
        return true;
      });
    }, [isExpanded, collapse]),
  );

  return { sheet, isExpanded, handleSheetChange, expand, collapse };
};
