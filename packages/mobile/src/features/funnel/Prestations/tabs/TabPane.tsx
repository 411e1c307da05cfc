import { type ReactNode, use } from 'react';
import { View } from 'react-native';
import { TabsContext } from './TabsContext';

export function TabPane({ index, children }: { index: number; children: ReactNode }) {
  const { onSectionLayout } = use(TabsContext);
  return <View onLayout={({ nativeEvent }) => onSectionLayout(index, nativeEvent.layout.y)}>{children}</View>;
}
