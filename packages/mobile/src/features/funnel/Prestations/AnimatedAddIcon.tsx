/*
 * Draws the plus and the tick on top of each other and moves between them with a single shared
 * progress value, where 0 is the plus and 1 is the tick. The same value drives the ends of the
 * lines, their width and the opacity of the tick's colours, so the two layers stay aligned. SHAPES
 * and CIRCLE are exported so that a static icon can match the start and end of the animation.
 */
import { useEffect } from 'react';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle, G, Line } from 'react-native-svg';
import { colors } from '@/ui/tokens/colors';

const line = (x1: number, y1: number, x2: number, y2: number) => ({ x1, y1, x2, y2 });

/**
 * With half of the stroke, the circle reaches 14.5 from its centre, so it fits in a 30 by 30 icon
 * without being cut off.
 */
export const CIRCLE = { cx: 15, cy: 15, r: 14, strokeWidth: 1 };

export const SHAPES = {
  plus: {
    first: line(8, 15, 22, 15),
    second: line(15, 8, 15, 22),
    fill: colors.white100,
    outline: colors.ink100,
    lines: colors.ink100,
    lineWidth: 2,
  },
  tick: {
    first: line(10, 15, 14, 20),
    second: line(14, 20, 21, 12),
    fill: colors.primary100,
    outline: colors.primary100,
    lines: colors.white100,
    lineWidth: 3,
  },
};

const ANIMATION_DURATION = 200;
const { plus, tick } = SHAPES;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedG = Animated.createAnimatedComponent(G);
const AnimatedLine = Animated.createAnimatedComponent(Line);

const useAnimatedLine = (progress: SharedValue<number>, name: 'first' | 'second') => {
  const from = plus[name];
  const to = tick[name];
  return useAnimatedProps(() => {
    // Halfway, at 0.5, the first line runs from (9, 15) to (18, 17.5) with a width of 2.5.
    const interpolateValue = (start: number, end: number) =>
      interpolate(progress.value, [0, 1], [start, end]);
    return {
      x1: interpolateValue(from.x1, to.x1),
      y1: interpolateValue(from.y1, to.y1),
      x2: interpolateValue(from.x2, to.x2),
      y2: interpolateValue(from.y2, to.y2),
      strokeWidth: interpolateValue(plus.lineWidth, tick.lineWidth),
    };
  });
};

/**
 * Animates from the previous shape to the current one. The tick fades in on top of the plus,
 * because browsers can't animate the colours themselves.
 */
export function AnimatedAddIcon({ isChecked }: { isChecked: boolean }) {
  // Starts at the opposite state, because this component is mounted just after the change: a newly
  // checked icon starts at 0 and the effect takes it to 1. Starting at the current state would
  // skip the first animation.
  const progress = useSharedValue(isChecked ? 0 : 1);
  useEffect(() => {
    progress.value = withTiming(isChecked ? 1 : 0, { duration: ANIMATION_DURATION });
  }, [progress, isChecked]);

  const first = useAnimatedLine(progress, 'first');
  const second = useAnimatedLine(progress, 'second');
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
