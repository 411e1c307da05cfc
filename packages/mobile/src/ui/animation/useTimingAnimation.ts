import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

type TimingOptions = {
  from: number;
  duration: number;
  easing?: EasingFunction;
  /** The native driver can animate only transforms and the opacity. Pass true for sizes. */
  changesLayout?: boolean;
};

/** An animated value that starts at `from` and moves to `target` each time `target` changes, if it is defined. */
export const useTimingAnimation = (
  target: number | undefined,
  { from, duration, easing, changesLayout = false }: TimingOptions,
) => {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    if (target === undefined) return;
    const animation = Animated.timing(value, {
      toValue: target,
      duration,
      easing,
      // Browsers have no native driver.
      useNativeDriver: Platform.OS !== 'web' && !changesLayout,
    });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing, changesLayout]);

  return value;
};
