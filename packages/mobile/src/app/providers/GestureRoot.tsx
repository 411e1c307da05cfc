import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { cs } from '@/ui/tokens/styles';

/** What the navigation's swipes need around the whole app. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <GestureHandlerRootView style={cs.container}>{children}</GestureHandlerRootView>;
}
