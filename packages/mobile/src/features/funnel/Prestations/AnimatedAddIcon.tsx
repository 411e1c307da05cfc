import { useEffect } from 'react';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle, G, Line } from 'react-native-svg';
import { CIRCLE, SHAPES } from './addIconShapes';

const ANIMATION_DURATION = 200;
const { plus, tick } = SHAPES;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedG = Animated.createAnimatedComponent(G);
const AnimatedLine = Animated.createAnimatedComponent(Line);

const useLine = (progress: SharedValue<number>, name: 'first' | 'second') => {
  const from = plus[name];
  const to = tick[name];
  return useAnimatedProps(() => {
    const move = (start: number, end: number) => interpolate(progress.value, [0, 1], [start, end]);
    return {
      x1: move(from.x1, to.x1),
      y1: move(from.y1, to.y1),
      x2: move(from.x2, to.x2),
      y2: move(from.y2, to.y2),
      strokeWidth: move(plus.lineWidth, tick.lineWidth),
    };
  });
};

/**
 * Starts from the other shape, and turns into this one. The colours of the tick come up over those of the
 * plus: browsers can't animate the colours themselves.
 */
export function AnimatedAddIcon({ isChecked }: { isChecked: boolean }) {
  const progress = useSharedValue(isChecked ? 0 : 1);
  useEffect(() => {
    progress.value = withTiming(isChecked ? 1 : 0, { duration: ANIMATION_DURATION });
  }, [progress, isChecked]);

  const first = useLine(progress, 'first');
  const second = useLine(progress, 'second');
  const overlay = useAnimatedProps(() => ({ opacity: progress.value }));
  return (
    <>
      <Circle {...CIRCLE} fill={plus.fill} stroke={plus.outline} />
      <AnimatedCircle {...CIRCLE} fill={tick.fill} stroke={tick.outline} animatedProps={overlay} />
      <AnimatedLine strokeLinecap="round" stroke={plus.lines} animatedProps={first} />
      <AnimatedLine strokeLinecap="round" stroke={plus.lines} animatedProps={second} />
      <AnimatedG animatedProps={overlay}>
        <AnimatedLine strokeLinecap="round" stroke={tick.lines} animatedProps={first} />
        <AnimatedLine strokeLinecap="round" stroke={tick.lines} animatedProps={second} />
      </AnimatedG>
    </>
  );
}
