import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

type Glide = { from: number; duration: number; easing?: EasingFunction };

/** A value that moves to `target` whenever it changes, and rests while there is none. */
export const useTimingAnimation = (target: number | undefined, { from, duration, easing }: Glide) => {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    if (target === undefined) return;
    const motion = Animated.timing(value, {
      toValue: target,
      duration,
      easing,
      // Browsers have no thread of their own for it.
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    return () => motion.stop();
  }, [value, target, duration, easing]);

  return value;
};
