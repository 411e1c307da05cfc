import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { ACTIVE_LABEL, LABEL_ANIMATION_MS, RESTING_LABEL } from './labelAnimation';

/** Moves the label of a field between the place of the text and the line above it. */
export const useLabelAnimation = (isActive: boolean) => {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isActive ? 1 : 0,
      duration: LABEL_ANIMATION_MS,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [isActive, progress]);

  const between = (resting: number, active: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, active] });
  return {
    fontSize: between(RESTING_LABEL.fontSize, ACTIVE_LABEL.fontSize),
    paddingTop: between(RESTING_LABEL.paddingTop, ACTIVE_LABEL.paddingTop),
  };
};
