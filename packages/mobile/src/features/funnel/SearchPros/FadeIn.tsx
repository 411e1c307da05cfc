import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useGlide } from '@/ui/motion/useGlide';

const DURATION = 500;

export const FadeIn = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const opacity = useGlide(1, { from: 0, duration: DURATION });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
