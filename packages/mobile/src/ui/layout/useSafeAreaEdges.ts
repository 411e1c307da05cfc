import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import { HasFooterContext } from './HasFooterContext';

/** The sides where a screen itself meets the edge of the phone, with no header, tab bar or basket between them. */
export const useSafeAreaEdges = (): Edge[] => {
  const hasHeader = Boolean(use(HeaderHeightContext));
  const hasTabBar = Boolean(use(BottomTabBarHeightContext));
  const isBottomCovered = use(HasFooterContext) || hasTabBar;
  return [
    ...(hasHeader ? [] : ['top' as const]),
    ...(isBottomCovered ? [] : ['bottom' as const]),
    'left',
    'right',
  ];
};
