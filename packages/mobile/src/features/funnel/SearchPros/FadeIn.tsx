/*
 * Fades its children in from invisible to fully opaque when it mounts.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';

const DURATION = 500;

export const FadeIn = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const opacity = useTimingAnimation(1, { from: 0, duration: DURATION });
  // `opacity` comes last, so it overrides one passed in `style`.
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
