import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { ACTIVE_LABEL, LABEL_ANIMATION_MS, RESTING_LABEL } from './labelAnimation';

/**
 * Animates the label of a field between the place of the text and the line above the text. `scale` is how much the phone
 * enlarges the label.
 */
export const useLabelAnimation = (isActive: boolean, scale: number) => {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isActive ? 1 : 0,
      duration: LABEL_ANIMATION_MS,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isActive, progress]);

  const interpolate = (resting: number, active: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, active] });
  return {
    fontSize: interpolate(RESTING_LABEL.fontSize, ACTIVE_LABEL.fontSize),
    paddingTop: interpolate(RESTING_LABEL.paddingTop * scale, ACTIVE_LABEL.paddingTop * scale),
  };
};
