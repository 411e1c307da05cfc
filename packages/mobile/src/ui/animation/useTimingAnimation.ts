import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

type TimingOptions = { from: number; duration: number; easing?: EasingFunction };

/** An animated value that starts at `from` and moves to `target` each time `target` changes, if it is defined. */
export const useTimingAnimation = (target: number | undefined, { from, duration, easing }: TimingOptions) => {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    if (target === undefined) return;
    const animation = Animated.timing(value, {
      toValue: target,
      duration,
      easing,
      // Browsers have no native driver.
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing]);

  return value;
};
