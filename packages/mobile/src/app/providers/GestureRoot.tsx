import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { cs } from '@/ui/tokens/styles';

/** React Navigation's swipe gestures need this view around the whole app. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <GestureHandlerRootView style={cs.container}>{children}</GestureHandlerRootView>;
}
