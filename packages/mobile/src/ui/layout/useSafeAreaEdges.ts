import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import { HasFooterContext } from './HasFooterContext';

/** The sides where a screen must respect the safe area itself, because no header, tab bar or footer does. */
export const useSafeAreaEdges = (): Edge[] => {
  const hasHeader = Boolean(use(HeaderHeightContext));
  const hasTabBar = Boolean(use(BottomTabBarHeightContext));
  const hasFooter = use(HasFooterContext);
  return [
    ...(hasHeader ? [] : ['top' as const]),
    ...(hasFooter || hasTabBar ? [] : ['bottom' as const]),
    'left',
    'right',
  ];
};
