import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import type { Edge } from 'react-native-safe-area-context';

/** The sides where a screen itself meets the edge of the phone, with no header or tab bar between them. */
export const useUncoveredEdges = (): Edge[] => {
  const hasHeader = Boolean(use(HeaderHeightContext));
  const hasTabBar = Boolean(use(BottomTabBarHeightContext));
  return [...(hasHeader ? [] : ['top' as const]), ...(hasTabBar ? [] : ['bottom' as const]), 'left', 'right'];
};
