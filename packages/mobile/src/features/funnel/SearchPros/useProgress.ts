import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { PROGRESS_SEGMENTS } from './searchSteps';

/** Goes from 0 to 100 once, unless the customer leaves before. */
export const useProgress = (onFinished: () => void) => {
  const [progress] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(onFinished);

  useEffect(() => {
    const motion = Animated.sequence(
      PROGRESS_SEGMENTS.map((segment) =>
        Animated.timing(progress, {
          ...segment,
          easing: Easing.inOut(Easing.ease),
          // The width of the bar follows it.
          useNativeDriver: false,
        }),
      ),
    );
    motion.start(({ finished }) => finished && finish());
    return () => motion.stop();
  }, [progress]);

  return progress;
};
