import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { PROGRESS_SEGMENTS } from './searchSteps';

/** Animates from 0 to 100 once. Does not call `onFinished` if the screen unmounts before the end. */
export const useProgress = (onFinished: () => void) => {
  const [progress] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(onFinished);

  useEffect(() => {
    const animation = Animated.sequence(
      PROGRESS_SEGMENTS.map((segment) =>
        Animated.timing(progress, {
          ...segment,
          easing: Easing.inOut(Easing.ease),
          // The native driver can't animate the width of the bar.
          useNativeDriver: false,
        }),
      ),
    );
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [progress]);

  return progress;
};
