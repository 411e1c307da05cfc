import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 500;
/** In points. What can be pressed on purpose one after the other lies further apart. */
const FINGER_WIDTH = 30;

type Tap = { element: unknown; x: number; y: number; time: number };

let lastTap: Tap | undefined;

/** Undefined for keyboards, screen readers and unit tests, which press without pointing anywhere. */
const findPosition = (press: GestureResponderEvent['nativeEvent'] | MouseEvent) => {
  // Browsers hand over their click, which counts 0 presses of a mouse or a finger for a keyboard.
  if ('detail' in press) return press.detail > 0 ? press : undefined;
  return press.changedTouches?.[0];
};

const isSecondTap = (first: Tap, second: Tap) =>
  second.element !== first.element &&
  second.time - first.time < DOUBLE_TAP_MS &&
  Math.hypot(second.x - first.x, second.y - first.y) < FINGER_WIDTH;

const isStrayTap = ({ currentTarget, timeStamp, nativeEvent }: GestureResponderEvent) => {
  const position = findPosition(nativeEvent);
  if (!position) return false;
  // The event's own time: a busy app may handle the second tap long after it happened.
  const tap = { element: currentTarget, x: position.pageX, y: position.pageY, time: timeStamp };
  const strayedFrom = lastTap && isSecondTap(lastTap, tap) ? lastTap : undefined;
  // A third tap is stray as well, though it meets the same element as the second one.
  lastTap = { ...tap, element: (strayedFrom ?? tap).element };
  return strayedFrom !== undefined;
};

/**
 * The first tap of a double tap may close a dialog or open the next screen. The second one then lands on whatever
 * has come to its place, and must not press it. Everything that can be pressed gets its handler through here.
 */
export const ignoreStrayTaps =
  <Args extends unknown[]>(onPress: (...args: Args) => void) =>
  (...args: Args) => {
    const event = args[0] as GestureResponderEvent | undefined;
    if (!event?.nativeEvent || !isStrayTap(event)) onPress(...args);
  };
