import type BottomSheet from '@gorhom/bottom-sheet';
import { useCallback, useRef, useState } from 'react';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { trackOpenBasket } from '@/integrations/tracking/events/funnel';
import { useMainStackRoute } from '@/navigation/hooks';

const COLLAPSED = 0;
const EXPANDED = 1;

/**
 * The step whose basket is open. Whatever the basket opens covers the step, which is gone until the customer
 * returns: then they find the basket as they left it, with what became of their code.
 */
let stepWithOpenBasket: string | undefined;

/** Opens and closes the sheet, and follows where it settles. */
export const useBasketSheet = () => {
  const universeReference = useAppSelector(getCurrentUniverse)?.reference;
  const { key: step, name: currentScreen } = useMainStackRoute();
  const sheet = useRef<BottomSheet>(null);
  const [isExpanded, setIsExpanded] = useState(stepWithOpenBasket === step);
  const [firstIndex] = useState(isExpanded ? EXPANDED : COLLAPSED);

  const settle = (index: number) => {
    const isOpen = index === EXPANDED;
    if (isOpen && !isExpanded) trackOpenBasket({ currentScreen, universeReference });
    setIsExpanded(isOpen);
    stepWithOpenBasket = isOpen ? step : undefined;
  };

  return {
    sheet,
    firstIndex,
    isExpanded,
    settle,
    expand: useCallback(() => sheet.current?.snapToIndex(EXPANDED), []),
    collapse: useCallback(() => sheet.current?.snapToIndex(COLLAPSED), []),
    /** Who goes on has seen enough of the basket. */
    leave: useCallback(() => {
      stepWithOpenBasket = undefined;
    }, []),
  };
};
