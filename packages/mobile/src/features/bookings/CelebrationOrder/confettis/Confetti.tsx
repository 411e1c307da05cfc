import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { moveSideways } from './moveSideways';
import { CONFETTI_SIZE, createRandomPiece } from './piece';

const DELAY_MS = 500;
const ABOVE_THE_SCREEN = -30;
const BELOW_THE_SCREEN = 50;

const styles = StyleSheet.create({
  piece: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: CONFETTI_SIZE,
    height: CONFETTI_SIZE,
    borderRadius: CONFETTI_SIZE / 2,
  },
});

/** Falls once, and ends below the screen. */
export function Confetti({ index }: { index: number }) {
  const { width, height } = useWindowDimensions();
  const [piece] = useState(() => createRandomPiece(index, width));
  const { color, elasticity, duration, finalAngleDeg } = piece;
  const clock = useSharedValue(0);
  const previousElapsed = useSharedValue(0);
  const xVel = useSharedValue(piece.xVel);
  const x = useSharedValue(piece.x);

  useEffect(() => {
    clock.value = withDelay(DELAY_MS, withTiming(1, { duration }));
    return () => cancelAnimation(clock);
  }, [clock, duration]);

  const left = useDerivedValue(() => {
    const elapsed = clock.value * duration;
    const seconds = (elapsed - previousElapsed.value) / 1000;
    const next = moveSideways({ x: x.value, xVel: xVel.value }, seconds, width - CONFETTI_SIZE, elasticity);
    previousElapsed.value = elapsed;
    x.value = next.x;
    xVel.value = next.xVel;
    return next.x;
  });

  const motion = useAnimatedStyle(() => {
    const angle = `${interpolate(clock.value, [0, 1], [0, finalAngleDeg])}deg`;
    return {
      transform: [
        { translateY: interpolate(clock.value, [0, 1], [ABOVE_THE_SCREEN, height + BELOW_THE_SCREEN]) },
        { translateX: left.value },
        { rotate: angle },
        { rotateX: angle },
        { rotateY: angle },
      ],
    };
  });
  return <Animated.View style={[styles.piece, { backgroundColor: color }, motion]} />;
}
