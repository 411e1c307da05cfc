import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/ui/tokens/colors';
import { moveSideways } from './moveSideways';

const PIECES = Array.from({ length: 60 }, (_, index) => index);
const PALETTE = [colors.blue100, colors.primary100, colors.pink40, colors.pink100, colors.yellow100];
const CONFETTI_SIZE = 16;
const DELAY_MS = 500;
const ABOVE_THE_SCREEN = -30;
const BELOW_THE_SCREEN = 50;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: CONFETTI_SIZE,
    height: CONFETTI_SIZE,
    borderRadius: CONFETTI_SIZE / 2,
  },
});

const randomValue = (min: number, max: number) => min + Math.random() * (max - min);

/** All pieces fall from one of two points above the screen. */
const getStartX = (index: number, windowWidth: number) =>
  windowWidth * (index % 2 === 1 ? 0.25 : 0.75) - CONFETTI_SIZE / 2;

const createRandomPiece = (index: number, windowWidth: number) => ({
  color: PALETTE[index % PALETTE.length],
  /** The part of its speed that a piece keeps when it bounces off an edge. */
  elasticity: randomValue(0.1, 0.4),
  duration: randomValue(2000, 6000),
  finalAngleDeg: randomValue(-2, 2) * 360,
  x: getStartX(index, windowWidth),
  /** Horizontal speed, in points per second. */
  xVel: randomValue(-200, 200),
});

/** Falls once, and ends below the screen. */
function Confetti({ index }: { index: number }) {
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

/** Covers the whole screen, but lets presses through. */
export const Confettis = () => (
  <View aria-hidden style={styles.layer} testID="confettis">
    {PIECES.map((index) => (
      <Confetti key={index} index={index} />
    ))}
  </View>
);
