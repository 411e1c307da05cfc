import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 500;
/** In points. Neighbouring options are further apart, even the ten scores of the survey on small phones. */
const MAX_DISTANCE = 25;

type Tap = { element: unknown; x: number; y: number; time: number };

let lastTap: Tap | undefined;

/** Undefined for presses without a position: those of keyboards, screen readers and unit tests. */
const findPosition = (press: GestureResponderEvent['nativeEvent'] | MouseEvent) => {
  // In browsers, the event is a click. Its `detail` is 0 if a key has caused it.
  if ('detail' in press) return press.detail > 0 ? press : undefined;
  return press.changedTouches?.[0];
};

const isSecondTap = (first: Tap, second: Tap) =>
  second.element !== first.element &&
  second.time - first.time < DOUBLE_TAP_MS &&
  Math.hypot(second.x - first.x, second.y - first.y) < MAX_DISTANCE;

const isStrayTap = ({ currentTarget, timeStamp, nativeEvent }: GestureResponderEvent) => {
  const position = findPosition(nativeEvent);
  if (!position) return false;
  // Uses the time of the event, because a busy app handles the second tap late.
  const tap = { element: currentTarget, x: position.pageX, y: position.pageY, time: timeStamp };
  const firstTap = lastTap && isSecondTap(lastTap, tap) ? lastTap : undefined;
  // Keeps the element of the first tap, so that a third tap at the same place is ignored too.
  lastTap = { ...tap, element: (firstTap ?? tap).element };
  return firstTap !== undefined;
};

/**
 * Ignores the second tap of a double tap if it hits another element than the first, which has opened or closed a dialog
 * or a screen. Every component that can be pressed must wrap its `onPress` in this function.
 */
export const ignoreStrayTaps =
  <Args extends unknown[]>(onPress: (...args: Args) => void) =>
  (...args: Args) => {
    const event = args[0] as GestureResponderEvent | undefined;
    if (!event?.nativeEvent || !isStrayTap(event)) onPress(...args);
  };
