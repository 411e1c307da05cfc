import type { ReactNode } from 'react';
import { View } from 'react-native';

export const PADDING = 20;

export const ModalContent = ({ children }: { children?: ReactNode }) => (
  <View style={{ padding: PADDING }}>{children}</View>
);
